/** A browser asks by itself whether a picture has changed. */
export const forgetPictures = async (): Promise<unknown> => undefined;
