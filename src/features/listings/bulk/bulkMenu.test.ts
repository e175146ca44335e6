import {type SellerProfile} from '@/runtime/stores';
import {getBulkActionsMenu} from './bulkMenu';

const member = (capability_status: string) =>
  ({capabilities: [{capability_id: 'CAP_SELLER_SURELANE', capability_status}]}) as SellerProfile;

const listing = {key: 'LSTSHIRT1'};
const eligible = {...listing, isSurelaneEligible: true};

test.each([
  ['nothing is chosen', 'ACTIVE', null, [], 'Archive Listings: off, Deactivate Listings: off'],
  [
    'the seller is no member',
    'ACTIVE',
    member('INACTIVE'),
    [listing],
    'Archive Listings, Deactivate Listings',
  ],
  [
    'members may join with what is fit',
    'ARCHIVED',
    member('ACTIVE'),
    [eligible],
    'Add to Surelane, Remove from Surelane',
  ],
  [
    'one of them is not fit',
    'ARCHIVED',
    member('ACTIVE'),
    [eligible, listing],
    'Add to Surelane: off, Remove from Surelane',
  ],
  ['nothing can be done', 'BLOCKED', null, [listing], ''],
])('the menu when %s', (_case, status, seller, chosen, menu) => {
  const texts = getBulkActionsMenu(status, seller, chosen).map(
    ({label, disabled}) => label + (disabled ? ': off' : ''),
  );
  expect(texts.join(', ')).toBe(menu);
});
