import { navigateAction } from '@/app/navigation/navigationActions';
import type { StoreOperation } from '@/app/store/types/RootState';

const invitation = /^rudiredadirerizevo:\/\/invitation\/?\?(.*)$/;

/** Invitations are the only links that open a page; every other address is left alone. */
export const openLink =
  (link: string): StoreOperation =>
  (dispatch) => {
    const query = invitation.exec(link)?.[1];
    if (query === undefined) return;
    const fields = new Map(
      query.split('&').map((pair) => {
        const [name = '', ...value] = pair.split('=');
        return [name, decoded(value.join('='))] as const;
      }),
    );
    const params = { code: fields.get('code'), product: fields.get('product') };
    dispatch(navigateAction('InvitationAccepted', { params }));
  };

function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
