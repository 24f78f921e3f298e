import NetInfo from '@react-native-community/netinfo';

/** Whether the phone has a network at all. What lies behind it may still be out of reach. */
export const hasNetwork = async (): Promise<boolean> =>
  (await NetInfo.fetch()).isConnected !== false;
