import type { View } from '../screen/View';
import type { StandIn } from '../StandIn';

/** Begins with a move, and holds only commands and numbers. */
const isPath = (path: string) =>
  /^\s*([Mm]|$)/.test(path) && !/[^-+.,\s\dEeMmZzLlHhVvCcSsQqTtAa]/.test(path);

/** Drawings. Nothing is drawn here, but Android's side reads each path, and ends the app over "NaN" in one. */
export const standIn: StandIn = (handset) => ({
  views: {
    RNSVGPath: {
      changed({ props }: View) {
        if (!isPath(String(props.d))) handset.complain(`Android can't draw the path ${props.d}`);
      },
    },
  },
});
