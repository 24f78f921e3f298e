import type { EbroltState } from './ebrolt';
import type { QuendoState } from './quendo';
import type { TarvelState } from './tarvel';

export interface IotState {
  refreshing: boolean;
  /** TARVEL, EBROLT or QUENDO once chosen. */
  product: string;
  tarvel: TarvelState;
  quendo: QuendoState;
  ebrolt: EbroltState;
}
