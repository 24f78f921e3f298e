/** Phones keep the focus by themselves. */
export const useFocusBack = (_covered: boolean): void => {};
