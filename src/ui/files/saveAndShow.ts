import {saveDocument} from '@/runtime/files';
import {showToast} from '../overlays/toast';

/** Saves a document of the server and shows it in an app of the phone. Resolves false when none came. */
export async function saveAndShow(url: string, fileName: string): Promise<boolean> {
  const file = await saveDocument(url, fileName).catch(() => null);
  file?.open().catch(() => showToast('No app can open this file'));
  return file !== null;
}
