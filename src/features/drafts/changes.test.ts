import {fireEvent, screen} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {showsOnReturn, tellsRefusals, tellsTruly} from '@test/tellsTruly';
import {dataOf} from '@/runtime/net';
import {createDraft, sendToQC, submitDraft} from './draft/requests';
import {fetchProductRequests} from './productRequests/requests';
import {deleteDraft, type ProductListType} from './shared/requests';

async function newestDraft(requestType: ProductListType) {
  const sorting = {sort_attribute: 'lastModified', sort_by: 'DESC'} as const;
  const {data} = await fetchProductRequests(1, {requestType, marketplace: 'ORVANTA', ...sorting});
  return data!.data!.find(({status}) => status === 'DRAFT' || status === 'QC_FAILED')!.key;
}

const changes = tellsTruly({
  async 'begin a new product'(loseAnswerTo) {
    loseAnswerTo('product-create');
    return createDraft({vertical: 'lunch_box', brand: 'Milton', context: 'ORVANTA'});
  },

  async 'save a draft'(loseAnswerTo) {
    const id = await newestDraft('CREATE');
    const rows = [{id: {value: 1}, length: {value: '20'}}];
    const answers = {product_name: [{value: 'Typed'}], packages: [{value: rows}]};
    loseAnswerTo('listings/details');
    return submitDraft(
      'EDIT',
      id,
      {
        ignore_warnings: false,
        single_attribute_update: false,
        server_data: {version: '2'},
        attributes_response: [
          {key: 'product_name', data: answers.product_name},
          {key: 'packages', data: [{value: JSON.stringify(rows)}]},
        ],
      },
      {},
      {answers},
    );
  },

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

tellsRefusals({
  async 'correct the price of a product that is being checked'() {
    const id = 'DRS11002';
    const send = (price: string) =>
      sendToQC(
        'EDIT',
        id,
        {
          ignore_warnings: false,
          single_attribute_update: false,
          server_data: {version: '2'},
          attributes_response: [{key: 'selling_price', data: [{value: price}]}],
        },
        {},
      );
    dataOf(await send('199'));
    return ['This product is being checked', await send('299')];
  },
});

showsOnReturn(changes, {
  "delete a new product's draft": {
    route: 'Listings',
    find: async () =>
      fireEvent.press(await screen.findByRole('tab', {name: 'IN PROGRESS LISTINGS'})),
    counts: ['Draft, 3', 'Draft, 2'],
  },
});

test.each(['CREATE', 'EDIT'] as const)(
  'a draft of the kind %s whose deletion never arrived is not told as deleted',
  async requestType => {
    const marketplace = await openMarketplace('demo');
    const id = await newestDraft(requestType);
    marketplace.next({path: `listings/draft/${id}`, lose: 'call'});
    expect(await deleteDraft(id, requestType)).toHaveProperty('error');
  },
);
