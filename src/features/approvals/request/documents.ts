import {apiPath} from '@/runtime/net';
import {saveAndShow} from '@/ui/files';

/** The ids of documents have folders, too. */
export const documentPath = (id: string) =>
  ['regulations/document', ...id.split('/').map(part => apiPath`${part}`)].join('/');

export const openDocument = (id: string) => saveAndShow(documentPath(id), id, 'Download Failed');
