/** The buttons of a process card. */
export enum APVNavigationStyle {
  BOTH = 'BOTH',
  CANCEL = 'CANCEL',
  CONFIRM = 'CONFIRM',
}
