export interface ControlState {
  /** Running operations that block the screen. */
  loading: number;
  /** Running refreshes that show their indicator. */
  reload: number;
  sportLoad: number;
  reminderLoad: number;
  deleteMode: { reminder: boolean; device: boolean };
  showFotaUpdateTip: boolean;
  /** A sync that the user started. */
  manualSync: boolean;
  isNewUser: boolean;
}
