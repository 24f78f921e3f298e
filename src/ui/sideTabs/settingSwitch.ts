let everything = false;

/** Whether shells list every page, whatever its condition says. */
export const getSettingSwitch = (): boolean => everything;

// Agreed names without a caller here, all that follows.

export const setSettingSwitch = (on: boolean): void => {
  everything = on;
};

/** Has no effect. */
export const settingSwitchTap = (): void => {};
