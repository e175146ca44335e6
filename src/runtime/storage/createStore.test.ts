import {createUserPersistedStore, resetAllUserStores} from '.';
import {userInstance} from './instances';

test('the next seller finds nothing of the last one, even where no feature has looked yet', () => {
  userInstance.set('SEARCHES', JSON.stringify({texts: ['brass lamp']}));
  resetAllUserStores();
  const searches = createUserPersistedStore({storageKey: 'SEARCHES', initialState: {texts: []}});
  expect(searches.getState()).toEqual({texts: []});
});
