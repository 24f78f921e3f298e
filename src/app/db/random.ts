const digit = () => Math.floor(Math.random() * 16).toString(16);

export const uuid = (): string => 'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replace(/x/g, digit);

export const hash = (): string => Math.random().toString(32).slice(2);
