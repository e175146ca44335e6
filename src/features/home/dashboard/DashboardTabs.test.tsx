import {act, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {flagStore} from '@/runtime/stores';
import {places} from '../places';
import {DashboardTabs} from './DashboardTabs';

test('the flags decide who has challenges, and who has price recommendations', () => {
  const keys = ['gamification', 'price_recommendation'];
  const named = keys.map(key => [key, {...places.widgets[key], Widget: () => <Text>{key}</Text>}]);
  jest.replaceProperty(places, 'widgets', Object.fromEntries(named));
  render(<DashboardTabs cards={keys.map(key => ({key}))} />);
  const shown = () => screen.getAllByText(/^[a-z_]+$/).map(({props}) => props.children);
  expect(shown()).toEqual(['price_recommendation']);
  const flags = {enableGamificationFlow: true, enableReverseAPIChanges: true};
  act(() => flagStore.setState(({keys}) => ({keys: {...keys, ...flags}})));
  expect(shown()).toEqual(['gamification']);
});
