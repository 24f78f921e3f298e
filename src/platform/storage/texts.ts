import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts under keys, kept by the phone. */
export const texts = {
  getItem: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  setItem: (key: string, text: string): Promise<void> => AsyncStorage.setItem(key, text),
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
};
