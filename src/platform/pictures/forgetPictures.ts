import { Image } from 'expo-image';

/** Has the web's pictures fetched anew. The phone keeps each by its address, and never asks whether it has changed. */
export const forgetPictures = (): Promise<unknown> => Image.clearDiskCache();
