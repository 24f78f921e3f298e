import { canActive } from '../../canActive';
import { DefaultSmsProtocol } from './DefaultSmsProtocol';

const PROTOCOL = 'IDefaultSmsProtocol';

// The page holds the list itself and tells of a failure.

export const getDefaultSms = canActive(() => DefaultSmsProtocol.getSmsList(), PROTOCOL, true);

export const addDefaultSms = canActive(
  (text: string) => DefaultSmsProtocol.addSms(text),
  PROTOCOL,
  true,
);

/** The first text is 1. */
export const deleteDefaultSms = canActive(
  (position: number) => DefaultSmsProtocol.deleteSms(position),
  PROTOCOL,
  true,
);
