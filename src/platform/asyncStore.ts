import AsyncStorage from '@react-native-async-storage/async-storage';

/** Plain texts that outlive the app: caches, histories, "has been seen" marks. Never a secret. */
export const asyncStore = {
  getAllKeys: (): Promise<readonly string[]> => AsyncStorage.getAllKeys(),
  getMany: async (keys: readonly string[]): Promise<Record<string, string | null>> =>
    Object.fromEntries(await AsyncStorage.multiGet(keys)),
  getItem: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  setItem: (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  removeMany: (keys: readonly string[]): Promise<void> => AsyncStorage.multiRemove(keys),
};
