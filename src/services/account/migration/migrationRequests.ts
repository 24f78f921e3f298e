import { fieldsOf } from '@/app/net/fieldsOf';
import { request } from '@/app/net/request';

const ask = async (what: string): Promise<Record<string, unknown>> => {
  const { code, body } = await request.get(`/v1/jwt/account/migration/${what}`, {
    needToken: true,
  });
  return code === 200 ? fieldsOf(body) : {};
};

/** Whether the account's data is already on its way; nothing without an answer. */
export async function isQueued(): Promise<boolean | undefined> {
  const { queued } = await ask('queued');
  return typeof queued === 'boolean' ? queued : undefined;
}

/** What an older app needs to move the account's data; it serves once. */
export async function migrationCode(): Promise<string | undefined> {
  const { code } = await ask('code');
  return typeof code === 'string' || typeof code === 'number' ? String(code) : undefined;
}
