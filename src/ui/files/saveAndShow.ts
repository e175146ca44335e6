import {downloadProblem, saveDocument} from '@/runtime/files';
import {showToast} from '../overlays/toast';

/**
 * Saves a document of the server and shows it in an app of the phone. Resolves with what the seller is to
 * read where none came: `failed`, unless there is more to say.
 */
export async function saveAndShow(
  url: string,
  fileName: string,
  failed: string,
): Promise<string | undefined> {
  try {
    const file = await saveDocument(url, fileName);
    file.open().catch(() => showToast('No app can open this file'));
  } catch (error) {
    return downloadProblem(error, failed);
  }
  return undefined;
}
