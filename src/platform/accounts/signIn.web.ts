import { call } from '../page';
import type { AppleAnswer, GoogleSetup, TwitterTokens } from '../phonePort';

const ask = async <T>(service: string): Promise<T | undefined> =>
  (await call<T | null>('SignIn', service)) ?? undefined;

export const signIn = {
  google: (_setup: GoogleSetup): Promise<string | undefined> => ask('google'),
  twitter: (_key: string, _secret: string): Promise<TwitterTokens | undefined> => ask('twitter'),
  facebook: (): Promise<string | undefined> => ask('facebook'),
  apple: (): Promise<AppleAnswer | undefined> => ask('apple'),
};
