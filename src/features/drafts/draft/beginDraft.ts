import isEqual from 'fast-deep-equal';
import {onUserReset} from '@/runtime/storage';
import {type DraftMode, fetchDraftSchema} from '../shared/requests';
import {createDraft, isUntouched, type NewDraft} from './requests';

let newest: {product: NewDraft; begun: ReturnType<typeof createDraft>} | undefined;
onUserReset(() => (newest = undefined));

/**
 * Has the server make a draft. A seller who looks back at the brand and comes again goes on with the
 * same one, as long as nothing was saved in it: else each look would leave an empty draft behind.
 */
export async function beginDraft(mode: DraftMode, product: NewDraft) {
  const begun = isEqual(newest?.product, product) ? await newest?.begun : undefined;
  if (begun?.data?.draft_id) {
    const {data, error} = await fetchDraftSchema(mode, String(begun.data.draft_id));
    if (error?.isLost) return {error};
    if (data && isUntouched(data)) return {data};
  }
  newest = {product, begun: createDraft(product)};
  return newest.begun;
}
