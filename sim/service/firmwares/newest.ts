import type { ProductId } from '@/app/config/productIds';
import { productIds, products } from '@/app/config/products';

/** One part of a firmware. Its file is named after the part. */
export interface FirmwarePart {
  item: string;
  version: string;
  versionTxt: string;
  /** The service puts a build in the place of the checksum of a Halvo's parts. */
  build?: string;
}

const part = (item: string, version: string, versionTxt = version): FirmwarePart => ({
  item,
  version,
  versionTxt,
});

const ofHalvo = (main: string, build: string): FirmwarePart[] => [
  { ...part('Apollo', `${main}.${Number(build) * 10}`, main), build },
  { ...part('Picture', '1.2.0', '1.2'), build: '0' },
  { ...part('TouchPanel', '1.0.0', '1.0'), build: '0' },
  { ...part('Heartrate', '1.1.0', '1.1'), build: '0' },
];

const ofPemra = (main: string): FirmwarePart[] => [
  part('Nordic', `${main}.0`, main),
  part('Picture', '1.0.0', '1.0'),
  part('TouchPanel', '1.0.0', '1.0'),
];

const ofVirell = (version: string): FirmwarePart[] =>
  ['bin', 'dat', 'manifest'].map((item) => part(item, version));

const ofProducts: Record<ProductId, FirmwarePart[]> = {
  halvo: ofHalvo('2.0', '5.7'),
  pemra4: ofPemra('1.3'),
  pemra4hr: [...ofPemra('1.3'), part('Heartrate', '1.0.0', '1.0')],
  dashel2: [part('MTK', '1.10.1')],
  corvik3: [part('MTK', '1.1.20')],
  corvik3Lite: [part('MTK', '1.10.1')],
  corvik4: [part('MTK', '1.12.0')],
  corvik4Lite: [part('MTK', '1.12.0')],
  tamsa: [part('MTK', '1.10.1')],
  tamsaPlus: [part('MTK', '1.11.3')],
  virell: ofVirell('105.0.0'),
  virellPlus: ofVirell('1.6'),
  oryne: [part('PixArt', '1.0.5')],
};

/** The newest firmware by product name. Watches come from the shop with an older one. */
export const newest: Record<string, FirmwarePart[]> = {
  ...Object.fromEntries(productIds.map((id) => [products[id].serviceNames[0], ofProducts[id]])),
  HalvoPetite: ofHalvo('1.2', '4.1'),
  VirellPlus4100: ofVirell('1.6'),
  OrynePremium: [part('PixArt', '2.0.1')],
};
