export const WATCH = 'WATCH' as const;
export const EARBUDS = 'EARBUDS' as const;
export const IOT_DEVICES = 'IOT_DEVICES' as const;

/** The scale. */
export const TARVEL = 'TARVEL' as const;
/** The bottle. */
export const EBROLT = 'EBROLT' as const;
/** The station. */
export const QUENDO = 'QUENDO' as const;
/** The charger. An agreed name without a caller here. */
export const SULVAN = 'SULVAN' as const;

export type DeviceCategory = typeof WATCH | typeof EARBUDS | typeof IOT_DEVICES;

/** The category as it is stored on the phone, where bottle and station stand for themselves. */
export type StoredCategory = DeviceCategory | typeof EBROLT | typeof QUENDO;
