import {showsOnReturn, tellsRefusals, tellsTruly} from '@test/tellsTruly';
import {createListing} from './sell/requests';

const values = {
  mrp: '350',
  sku_id: 'BOOK-1',
  stock_size: '12',
  service_profile: 'OFS_LITE',
  hsn: '49011010',
  tax_code: 'GST_0',
};

const sellAt = (price: string) =>
  createListing('BOKGEZ6YBP6O', {
    attributes_response: Object.entries({...values, orvanta_selling_price: price}).map(
      ([key, value]) => ({key, data: [{value}]}),
    ),
    ignore_warnings: false,
  });

const changes = tellsTruly({
  async 'sell a product of the catalogue'(loseAnswerTo) {
    loseAnswerTo('listing_attributes');
    return sellAt('299');
  },
});

tellsRefusals({
  async 'correct the price of a product that went on sale unseen'() {
    await sellAt('199');
    return ['Another listing of yours has this SKU', await sellAt('299')];
  },
});

showsOnReturn(changes, {
  'sell a product of the catalogue': {
    route: 'Listings',
    counts: ['Ready for Activation, 7', 'Ready for Activation, 8'],
  },
});
