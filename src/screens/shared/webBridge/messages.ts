import { fieldsOf } from '@/app/net/fieldsOf';

export const MESSAGE_TYPE = ['NEW_TOKEN_RECEIVED', 'LOGOUT', 'BACK', 'SHARE', 'DOWNLOAD'] as const;

/** The one request that comes as a bare text. */
export const POSITION_REQUEST = 'get/position';

/** What a web app asks of the app. The value may be anything. */
export interface WebBridgeMessage {
  type: (typeof MESSAGE_TYPE)[number] | typeof POSITION_REQUEST;
  value?: unknown;
}

/** The message that a posted text holds: JSON that was URI-encoded twice. Any other text holds none. */
export function readMessage(text: string): WebBridgeMessage | undefined {
  if (text === POSITION_REQUEST) return { type: POSITION_REQUEST };
  try {
    const { type, value } = fieldsOf(JSON.parse(decodeURIComponent(decodeURIComponent(text))));
    const known = MESSAGE_TYPE.find((name) => name === type);
    return known && { type: known, value };
  } catch {
    return undefined;
  }
}
