let everything = false;

/** Whether shells list every page, whatever its condition says. */
export const getSettingSwitch = (): boolean => everything;

// Named for others, all that follows: unused here.

export const setSettingSwitch = (on: boolean): void => {
  everything = on;
};

/** Has no effect. */
export const settingSwitchTap = (): void => {};
