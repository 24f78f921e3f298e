// Neither is a secret: they only have to differ.

const bytes = Array.from({ length: 256 }, (_, byte) => byte.toString(16).padStart(2, '0'));
const byte = () => bytes[Math.floor(Math.random() * 256)] ?? '';
const digit = () => byte().charAt(0);
const variant = () => '89ab'.charAt(Math.floor(Math.random() * 4));

/** A version-4 UUID. Every stored sample has one, so it is made from whole bytes. */
export const uuid = (): string =>
  `${byte()}${byte()}${byte()}${byte()}-${byte()}${byte()}-4${digit()}${byte()}` +
  `-${variant()}${digit()}${byte()}-${byte()}${byte()}${byte()}${byte()}${byte()}${byte()}`;

/** A marker that something has changed. */
export const hash = (): string => Math.random().toString(32).slice(2);
