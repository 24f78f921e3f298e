export const isMale = (gender: string | null | undefined): boolean => gender === 'MALE';
