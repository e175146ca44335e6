const values = new Map<string, string>();

export const asyncStore = {
  getAllKeys: async () => [...values.keys()],
  getMany: async (keys: readonly string[]) =>
    Object.fromEntries(keys.map(key => [key, values.get(key) ?? null])),
  getItem: async (key: string) => values.get(key) ?? null,
  setItem: async (key: string, value: string) => void values.set(key, value),
  removeItem: async (key: string) => void values.delete(key),
  removeMany: async (keys: readonly string[]) => keys.forEach(key => values.delete(key)),
};
