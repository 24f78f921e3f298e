/** Milliseconds. */
export const MIL_TIME = {
  ONE_MIN: 60_000,
  ONE_HOUR: 3_600_000,
  THREE_HOUR: 10_800_000,
  SIX_HOUR: 21_600_000,
} as const;

/** The letters that stand before the components in a watch's firmware text. */
export const versionTypeShort = {
  halvo: { APOLLO: 'A', PICTURE: 'R', TOUCHPANEL: 'T', APOLLOMD5: 'B', HEARTRATE: 'H' },
  pemra4: { APOLLO: 'N', PICTURE: 'R', TOUCHPANEL: 'T' },
  pemra4hr: { APOLLO: 'N', PICTURE: 'R', TOUCHPANEL: 'T', HEARTRATE: 'H' },
} as const;

/** The hardware that a Virell Plus can be. */
export const VIRELLPLUS_CODE = { TYPE_15: 15, TYPE_51: 51 } as const;
