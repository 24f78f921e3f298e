/** A browser shows nothing before the app. */
export const splash = { keep: (): void => {}, hide: (): void => {} };
