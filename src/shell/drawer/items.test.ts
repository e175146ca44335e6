import {defaultDCSConfig, type FlagName} from '@/runtime/stores';
import {drawerItems} from './items';

const retail = {isHyperlocalSeller: false, isSmartOrdersSeller: false};

const labels = (seller: Partial<typeof retail>, ...flags: FlagName[]) => {
  const on = Object.fromEntries(flags.map(flag => [flag, true]));
  return drawerItems({...retail, ...seller}, {...defaultDCSConfig, ...on}).map(({label}) => label);
};

test('a seller with everything finds each area in its place', () => {
  const everything = labels(
    {isSmartOrdersSeller: true},
    'galvoraWebview2023',
    'enableGrowthSalesMap',
    'enableRewardMobile',
    'enableGamificationFlow',
  );
  expect(everything.join(', ')).toBe(
    'Home, Vistarra, The Galvora, Challenges, Listings, Brivo Insights, Quality Insights, ' +
      'Brand Approval, Seller Orders, Smart Orders, Returns, Payments, Zentiq, Growth, ' +
      'Orvanta Growth Plans, Price Recommendations, Partner Services, Orvanta Promotions, ' +
      'Zestora Selection, Advertising, Buyer Questions, Help Center (and My Tickets), ' +
      'TVG Claims, Send feedback, Rewards, Service Transactions',
  );
  expect(labels({})).toHaveLength(21);
});

test('challenges are the fourth item, whatever stands before them', () => {
  expect(labels({}, 'enableGamificationFlow')[3]).toBe('Challenges');
});

test('a hyperlocal seller has orders alone, the warehouse programme included', () => {
  const seller = {isHyperlocalSeller: true, isSmartOrdersSeller: true};
  expect(labels(seller, 'enableRewardMobile')).toEqual(['Orders']);
});
