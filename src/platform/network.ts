import NetInfo from '@react-native-community/netinfo';

/** Whether the phone has a network at all, unless it can't say. What lies behind it may still be out of reach. */
export const hasNetwork = (): Promise<boolean> =>
  NetInfo.fetch().then(
    ({ isConnected }) => isConnected !== false,
    () => true,
  );

/** Hears each time that the phone has lost its network, or found one. */
export function onNetwork(listener: (isThere: boolean) => void): () => void {
  let known: boolean | undefined;
  // The package begins with how it is now, and also tells of every change of strength.
  return NetInfo.addEventListener(({ isConnected }) => {
    const isThere = isConnected !== false;
    if (known === !isThere) listener(isThere);
    known = isThere;
  });
}
