/** A module whose event flows once it was switched on. */
export interface Switched {
  enableEvent: (on: boolean) => void;
}
