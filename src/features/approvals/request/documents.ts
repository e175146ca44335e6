import {apiPath} from '@/runtime/net';
import {saveAndShow} from '@/ui/files';
import {showToast} from '@/ui/overlays';

/** The ids of documents have folders, too. */
export const documentPath = (id: string) =>
  ['regulations/document', ...id.split('/').map(part => apiPath`${part}`)].join('/');

export async function openDocument(id: string) {
  const problem = await saveAndShow(documentPath(id), id, 'Download Failed');
  if (problem) showToast(problem);
}
