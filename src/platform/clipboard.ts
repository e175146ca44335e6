/*
 * Puts text on the clipboard and drops the library's own answer.
 */
import {setStringAsync} from 'expo-clipboard';

export const copyToClipboard = async (text: string): Promise<void> => {
  await setStringAsync(text);
};
