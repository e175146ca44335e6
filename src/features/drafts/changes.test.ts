import {tellsTruly} from '@test/tellsTruly';
import {fetchProductRequests} from './productRequests/requests';
import {deleteDraft, type ProductListType} from './shared/requests';

async function newestDraft(requestType: ProductListType) {
  const sorting = {sort_attribute: 'lastModified', sort_by: 'DESC'} as const;
  const {data} = await fetchProductRequests(1, {requestType, marketplace: 'ORVANTA', ...sorting});
  return data?.data?.find(({status}) => status === 'DRAFT')?.key ?? '';
}

tellsTruly({
  async "delete a new product's draft"(loseAnswerTo) {
    const id = await newestDraft('CREATE');
    loseAnswerTo(`listings/draft/${id}`);
    return deleteDraft(id, 'CREATE');
  },

  async 'delete the draft of a change'(loseAnswerTo) {
    const id = await newestDraft('EDIT');
    loseAnswerTo(`listings/draft/${id}`);
    return deleteDraft(id, 'EDIT');
  },
});
