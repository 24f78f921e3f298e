import type { CustomWatchButton, CustomWatchButtonWhichOne } from '@/app/config/watchButtons';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import { canActive } from '../../canActive';
import { quietly } from '../../quietly';
import { reminderLoading } from '../reminders/reminderLoading';
import { CustomWatchButtonsProtocol } from './CustomWatchButtonsProtocol';

const PROTOCOL = 'ICustomWatchButtonsProtocol';

/** The page shows that something runs, but no refusal. */
const whileLoading = (work: () => Promise<void>) => reminderLoading(quietly(work));

export const isCurrentVersionSupport = canActive(
  () => CustomWatchButtonsProtocol.isCurrentVersionSupport().catch(() => false),
  PROTOCOL,
);

/** Reads the functions of all four buttons into the store; none when the watch doesn't tell. */
export const getCustomWatchButtons = canActive(
  () =>
    whileLoading(async () => {
      const functions = await CustomWatchButtonsProtocol.getCustomWatchButtonsCallback().catch(
        () => [],
      );
      stateStore.dispatch(AppActions.saveCustomWatchButtons(functions));
    }),
  PROTOCOL,
);

export const setCustomWatchButtons = canActive(
  (button: CustomWatchButtonWhichOne, buttonFunction: CustomWatchButton['value']) =>
    whileLoading(async () => {
      await CustomWatchButtonsProtocol.setCustomWatchButton(button, buttonFunction);
      await getCustomWatchButtons();
    }),
  PROTOCOL,
);

/** What the long press of the side button can do, or the other buttons. */
export const getCustomWatchButtonsType = canActive(
  (isOtsLong?: boolean): CustomWatchButton[] => {
    try {
      return CustomWatchButtonsProtocol.getCustomWatchButtonsType(isOtsLong);
    } catch {
      return [];
    }
  },
  PROTOCOL,
  true,
);
