import {downloadProblem, saveDocument} from '@/runtime/files';
import {showToast} from '../overlays/toast';

/**
 * Saves a document of the server and shows it in an app of the phone. Where none comes the seller reads
 * `failed`, unless there is more to say.
 */
export async function saveAndShow(url: string, fileName: string, failed: string): Promise<void> {
  try {
    const file = await saveDocument(url, fileName);
    file.open().catch(() => showToast('No app can open this file'));
  } catch (error) {
    showToast(downloadProblem(error, failed));
  }
}
