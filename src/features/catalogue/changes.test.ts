import {showsOnReturn, tellsTruly} from '@test/tellsTruly';
import {createListing} from './sell/requests';

const values = {
  mrp: '350',
  orvanta_selling_price: '299',
  sku_id: 'BOOK-1',
  stock_size: '12',
  service_profile: 'OFS_LITE',
  hsn: '49011010',
  tax_code: 'GST_0',
};

const changes = tellsTruly({
  async 'sell a product of the catalogue'(loseAnswerTo) {
    loseAnswerTo('listing_attributes');
    return createListing('BOKGEZ6YBP6O', {
      attributes_response: Object.entries(values).map(([key, value]) => ({key, data: [{value}]})),
      ignore_warnings: false,
    });
  },
});

showsOnReturn(changes, {
  'sell a product of the catalogue': {
    route: 'Listings',
    counts: ['Ready for Activation, 7', 'Ready for Activation, 8'],
  },
});
