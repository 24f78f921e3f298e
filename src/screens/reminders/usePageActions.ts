import { useDispatch, useStore } from 'react-redux';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { ParamsOf, Route } from '@/app/navigation/routes';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { uuid } from '@/app/utils/numbers/random';
import { isOryne } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import { useWhenInFront } from '@/screens/shared/useGoOn';
import { useAlert } from '@/ui';

export type Refusal =
  | 'noConnected'
  | 'unConnectAlert'
  | 'maxRemindCountAlert'
  | 'saveReminderCondition'
  | 'sameReminderAlert'
  | 'errReminderAlert';

/** What all pages of the tab do. A page that is being left does none of it, so a double press counts once. */
export function usePageActions() {
  const dispatch = useDispatch<AppDispatch>();
  const store = useStore<RootState>();
  const whenInFront = useWhenInFront();
  const { alert } = useAlert();

  const refuse = (why: Refusal) => alert({ labels: [i18n.t(why)].flat(), confirm: true });

  return {
    refuse,
    whenInFront,
    whenConnected: (act: () => void) =>
      whenInFront(() => {
        const { type, isConnect } = store.getState().local.device;
        if (type && isConnect && !isOryne(type)) act();
        else refuse('noConnected');
      }),
    // Under the key of an editor that is still sliding away, that one would come back with its choices.
    open: <Name extends Route>(route: Name, params?: ParamsOf<Name>) =>
      dispatch(navigateAction(route, { routeKey: uuid(), params })),
    backToList: () => whenInFront(() => dispatch(navigateAction('ReminderList'))),
  };
}
