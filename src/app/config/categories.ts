export const WATCH = 'WATCH';
export const EARBUDS = 'EARBUDS';
export const IOT_DEVICES = 'IOT_DEVICES';

/** The scale. */
export const TARVEL = 'TARVEL';
/** The bottle. */
export const EBROLT = 'EBROLT';
/** The station. */
export const QUENDO = 'QUENDO';
/** The charger. */
export const SULVAN = 'SULVAN';

export type DeviceCategory = typeof WATCH | typeof EARBUDS | typeof IOT_DEVICES;

export type IotProduct = typeof TARVEL | typeof EBROLT | typeof QUENDO;

/** The category as it is stored on the phone, where bottle and station stand for themselves. */
export type StoredCategory = DeviceCategory | typeof EBROLT | typeof QUENDO;
