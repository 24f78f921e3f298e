import type { StandIn } from '../StandIn';

type End = (errors: object[] | null, rows?: unknown[]) => void;

/** Stored texts and the keychain. */
export const standIn: StandIn = (handset) => {
  const { phone } = handset;
  const forEach =
    <Item>(work: (item: Item) => Promise<unknown>) =>
    (items: Item[], end: End) =>
      handset
        .late(() => Promise.all(items.map(work)))()
        .then(
          (rows) => end(null, rows),
          ({ message }: Error) => end([{ message }]),
        );
  const keychain = phone.module<{
    read: (name: string) => string | null;
    write: (name: string, text: string) => void;
    remove: (name: string) => Promise<void>;
  }>('Keychain');
  return {
    modules: {
      RNCAsyncStorage: {
        multiGet: forEach(async (key: string) => [
          key,
          await handset.call('KeyValue', 'getItem', key),
        ]),
        multiSet: forEach((pair: string[]) => handset.call('KeyValue', 'setItem', ...pair)),
        multiRemove: forEach((key: string) => handset.call('KeyValue', 'removeItem', key)),
      },
    },
    expo: {
      ExpoSecureStore: {
        AFTER_FIRST_UNLOCK: 0,
        getValueWithKeySync: (name: string) => keychain.read(name),
        setValueWithKeySync: (text: string, name: string) => keychain.write(name, text),
        deleteValueWithKeyAsync: handset.late((name: string) => keychain.remove(name)),
      },
    },
  };
};
