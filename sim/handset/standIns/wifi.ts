import { wifiOf } from '../../phone/modules/wifi';
import type { StandIn } from '../StandIn';

/** The phone's Wi-Fi. An iPhone tells only the name of its own network. */
export const standIn: StandIn = (handset) => {
  const { getCurrentWifiSSID, loadWifiList, getFrequency } = wifiOf(handset.phone);
  const ofAndroid = {
    loadWifiList: handset.late(loadWifiList),
    getFrequency: handset.late(getFrequency),
  };
  return {
    modules: {
      WifiManager: {
        getCurrentWifiSSID: handset.late(getCurrentWifiSSID),
        ...(handset.os === 'android' && ofAndroid),
      },
    },
  };
};
