import { signIn } from '@/platform/accounts/signIn';
import { hostInfo, hostOS } from '@/platform/host';
import type { AppleAnswer } from '@/platform/phonePort';

/** Apple's sign-in, which only iOS has. */
export const IOSAuthCenter = {
  appleAuthorization: async (): Promise<AppleAnswer | undefined> =>
    hostOS() === 'ios' ? signIn.apple() : undefined,

  /** From iOS 13.1 on. */
  isCurrentSupportAppleSignIn: (): boolean =>
    hostOS() === 'ios' && parseFloat(hostInfo().systemVersion) > 13,
};
