/** When the app was loaded. */
export const date = new Date();
