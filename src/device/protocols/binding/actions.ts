import { canActive } from '../../canActive';
import { needs } from '../../needs';
import { BindProtocol } from './BindProtocol';

/** Binds a watch whose firmware knows that. True as well when there is nothing to bind. */
export const bindQR = canActive(
  async (): Promise<boolean> => {
    try {
      if (await needs.isSeniorVersion()) {
        await BindProtocol.startQRBind();
        await BindProtocol.endBind();
      }
      return true;
    } catch {
      return false;
    }
  },
  'IBindProtocol',
  false,
  true,
);
