import type { ShareOptions, ShareResult } from '@/platform/phonePort';
import { openShareSheet } from '@/platform/pictures/share';

/** Why nothing was shared: "userDismissed" when the person closed the sheet. */
export interface ShareFailure {
  error: string;
}

/** The phone's share sheet. */
export const Share = {
  share(
    options: ShareOptions,
    onOk: (result: ShareResult) => void = () => {},
    onFail: (failure: ShareFailure) => void = () => {},
  ): void {
    openShareSheet(options).then(
      (result) => (result.shared ? onOk(result) : onFail({ error: 'userDismissed' })),
      (failure: unknown) => onFail({ error: String(failure) }),
    );
  },
};
