import type { CustomWatchButton, CustomWatchButtonWhichOne } from '@/app/config/watchButtons';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import { canActive } from '../../canActive';
import { quietly } from '../../quietly';
import { CustomWatchButtonsProtocol } from './CustomWatchButtonsProtocol';

const PROTOCOL = 'ICustomWatchButtonsProtocol';

export const isCurrentVersionSupport = canActive(
  () => CustomWatchButtonsProtocol.isCurrentVersionSupport().catch(() => false),
  PROTOCOL,
);

/** Reads the functions of all four buttons into the store; none when the watch doesn't tell. */
export const getCustomWatchButtons = canActive(
  async () => {
    const functions = await CustomWatchButtonsProtocol.getCustomWatchButtonsCallback().catch(
      () => [],
    );
    stateStore.dispatch(AppActions.saveCustomWatchButtons(functions));
  },
  PROTOCOL,
  AppActions.reminderLoad,
);

export const setCustomWatchButtons = canActive(
  quietly(async (button: CustomWatchButtonWhichOne, buttonFunction: CustomWatchButton['value']) => {
    await CustomWatchButtonsProtocol.setCustomWatchButton(button, buttonFunction);
    await getCustomWatchButtons();
  }),
  PROTOCOL,
  AppActions.reminderLoad,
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
