/*
 * Asks whether to sign out as soon as the page opens, and draws nothing of its own. Both pages
 * hand useQuestion what differs, a message or a step before the sign-out, and the two tabs at the
 * end lead to them. Confirming dispatches the sign-out, while closing the alert closes the page.
 */
import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { UICacheORM } from '@/app/db/accessors/UICacheORM';
import type { Route } from '@/app/navigation/routes';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { noop } from '@/app/utils/wrappers/noop';
import { isOryne } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import { unauthorizedAction } from '@/services/account/signOut';
import { mixin, useAlert } from '@/ui';
import { actionTab, opens } from './sideTab';
import { useClose } from '@/screens/shared/useClose';

/** The question is all that the page shows, so the page goes with it, and it with the page. */
function useQuestion(message?: readonly string[], beforeSignOut = noop): void {
  const dispatch = useDispatch<AppDispatch>();
  const { alert, closeAlert } = useAlert();
  const close = useClose();
  // The effect below runs this at mount and keeps the returned function as its cleanup, so the
  // message is the one that held when the page opened.
  const ask = useEffectEvent(() => {
    let isShown = true;
    alert({
      labels: i18n.t('logoutAlert'),
      message,
      cancel: true,
      confirm: true,
      onConfirm: () => {
        beforeSignOut();
        void dispatch(unauthorizedAction());
      },
      onClose: () => {
        // Has to come before close(), or the cleanup would call closeAlert() for an alert that is
        // already gone.
        isShown = false;
        close();
      },
    });
    return () => {
      if (isShown) closeAlert();
    };
  });
  useEffect(() => ask(), []);
}

export function Logout() {
  // The removal is started before the sign-out but not awaited, and its failure doesn't hold the
  // sign-out up.
  useQuestion(undefined, () => void UICacheORM.removeCurrentAccountUICache().catch(noop));
  return null;
}

/** For the earbuds, whose link ends with the session. */
export function LogoutWithMessage() {
  const { isConnect, type } = useSelector(({ local }: RootState) => local.device);
  useQuestion(isConnect && isOryne(type) ? i18n.t('logoutAlertMessage') : undefined);
  return null;
}

const leadingTo = (route: Route) =>
  actionTab(() => ({
    tabBarIconName: 'setting_logout',
    tabBarIconSize: mixin.zoom(20),
    tabBarColor: '#c37d99',
    tabBarLabel: i18n.t('LOGOUT'),
    tabBarOnPress: opens(route),
  }));

export const LogoutInSettings = leadingTo('Logout');
export const LogoutWithMessageInSettings = leadingTo('LogoutWithMessage');
