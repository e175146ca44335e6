import isEqual from 'fast-deep-equal';
import {onUserReset} from '@/runtime/storage';
import {createDraft, type DraftMode, fetchDraftSchema, type NewDraft} from '../shared/requests';

let newest: {product: NewDraft; id: string} | undefined;
onUserReset(() => (newest = undefined));

/**
 * Has the server make a draft. A seller who looks back at the brand and comes again goes on with the
 * same one, as long as nothing was saved in it: else each look would leave an empty draft behind.
 */
export async function beginDraft(mode: DraftMode, product: NewDraft) {
  if (newest && isEqual(newest.product, product)) {
    const {data} = await fetchDraftSchema(mode, newest.id);
    if (data?.draft_state === 'DRAFT' && String(data.server_data.version) === '1') return {data};
  }
  const made = await createDraft(product);
  if (made.data?.draft_id) newest = {product, id: String(made.data.draft_id)};
  return made;
}
