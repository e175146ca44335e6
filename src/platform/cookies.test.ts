import {clearCookies} from './cookies';

/** An iPhone's two stores: that of the web views, and that of all other calls. */
const stores = {webViews: ['session'], shared: ['session']};
jest.unmock('./cookies');
jest.mock('@react-native-cookies/cookies', () => ({
  clearAll: async (ofWebViews: boolean) => {
    stores[ofWebViews ? 'webViews' : 'shared'] = [];
  },
}));

test('no session stays in either store of an iPhone', async () => {
  await clearCookies();
  expect(stores).toEqual({webViews: [], shared: []});
});
