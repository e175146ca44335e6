import {type SecureStore} from '../secureStore';

export function openSecureStore(): SecureStore {
  const values = new Map<string, string>();
  return {
    get: key => values.get(key),
    set: (key, value) => void values.set(key, value),
    delete: key => void values.delete(key),
    clear: () => values.clear(),
  };
}
