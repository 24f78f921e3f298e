import { FileLogger } from '@/app/log/FileLogger';
import { maskedBody } from '@/app/net/masked';
import type { RequestResult } from '@/app/net/request';
import type { SocialService } from './openSession';
import type { Proof } from './sendGrant';

/** Under these titles the app log has what a sign-in service gave, and for which servers. */
const titles = {
  google: ['google login result: ', 'google login env: '],
  twitter: ['twitter login result', 'twitter login env: '],
  facebook: ['facebook [data-info]', 'facebook login env(isProduction): '],
} as const;

/** The app log's account of a visit to a sign-in service, without its tokens. Of Apple it has none. */
export const signInLog = {
  /** Without a proof the person turned back. */
  ended(service: SocialService, proof: Proof | undefined, isProduction: boolean): void {
    if (service === 'facebook') FileLogger.log('facebook [state]', { isCancelled: !proof });
    if (service === 'google' && !proof) FileLogger.log('user cancelled the login flow');
    if (service === 'apple' || !proof) return;
    const [result, servers] = titles[service];
    FileLogger.log(result, maskedBody(proof));
    FileLogger.log(servers, isProduction);
  },

  failed(service: SocialService, { code, message }: Error & { code?: string }): void {
    if (service === 'apple') return;
    if (service !== 'google') FileLogger.log(`${service} login error:`, message);
    else if (code === 'PLAY_SERVICES_NOT_AVAILABLE')
      FileLogger.log('google play services is not available or outdated');
    else FileLogger.log('other error:', message);
  },

  answered(service: SocialService, { code, body }: RequestResult): void {
    if (service === 'facebook')
      FileLogger.log('facebook [data-login]', { code, body: maskedBody(body) });
  },
};
