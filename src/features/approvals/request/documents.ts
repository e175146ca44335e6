import {saveDocument} from '@/runtime/files';
import {apiPath} from '@/runtime/net';
import {showToast} from '@/ui/overlays';

/** The ids of documents have folders, too. */
export const documentPath = (id: string) =>
  ['regulations/document', ...id.split('/').map(part => apiPath`${part}`)].join('/');

/** Saves a document of the request, and shows it. */
export async function openDocument(id: string) {
  const file = await saveDocument(documentPath(id), id).catch(() => null);
  if (!file) return showToast('Download Failed');
  file.open().catch(() => showToast('No app can open this file'));
}
