import { ORYNE } from '@/app/config/productIds';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { NO_SERIAL_NUMBER } from './deviceIdOf';

/** The paired device that goes by the name. Of the connected one, the app may not know the id. */
export const pairedNamed = (name?: string | null): WearableDevice | undefined =>
  stateStore.getState().local.deviceStorage.find((paired) => paired.name === name);

/** Puts the linked device before the others, if it is a paired one, with the identifier that this phone has for it. */
export const moveToFront =
  ({ id, uuid }: WearableDevice): StoreOperation =>
  (dispatch, getState) => {
    const device = getState().local.deviceStorage.find((each) => each.id === id);
    if (device) dispatch(AppActions.deviceStorage.add([{ ...device, uuid }]));
  };

const noAddress = '00:00:00:00:00:00';

/** On an iPhone the earbuds are connected in the phone's settings; this stands for them in the app. */
export const listEarbuds = () =>
  AppActions.deviceStorage.add([
    {
      id: NO_SERIAL_NUMBER,
      type: ORYNE,
      name: 'Oryne',
      mac: noAddress,
      uuid: noAddress,
      rssi: 0,
      bluetoothDevice: {},
    },
  ]);
