/*
 * Binds four of the shop's watches to Mira and leaves only the firmware open. A scene calls one of
 * the exports with a firmware string and spreads the result into itself.
 */
import { HALVO, VIRELL, VIRELLPLUS, type ProductId } from '@/app/config/productIds';
import { units } from '../../devices/Unit';
import { miraWears } from './miraWears';

const wearing = (name: string, product: string, productId: ProductId) => (firmware: string) => {
  const unit = units.find((each) => each.name === name);
  // The lookup runs when a firmware is given, so a misspelt name throws in the scene that asks for
  // it, not here on import.
  if (!unit) throw new Error(`The shop has no ${name}`);
  const watch = { serialNumber: unit.serial, product, deviceName: name, macAddress: unit.mac };
  return miraWears(watch, productId, firmware);
};

/** Mira with one of the shop's watches, by the firmware on it. */
export const withHalvo = wearing('Halvo 3F2A', 'Halvo', HALVO);
export const withPemra = wearing('Pemra4HR 6A08', 'Pemra4HR', 'pemra4hr');
export const withVirell = wearing('Virell 83E1', 'Virell', VIRELL);
export const withVirellPlus = wearing('Virell+ 07DE', 'VirellPlus', VIRELLPLUS);
