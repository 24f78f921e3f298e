import { needs } from '../needs';
import { getBattery } from '../protocols/battery/actions';
import { begin, type Connection } from './Connection';

/** What is asked of earbuds when they connect. */
export const syncWithOryneConnected = (connection: Connection): Promise<void> =>
  connection.inOrder([begin(getBattery), () => needs.checkFotaVersion(connection.productId)]);
