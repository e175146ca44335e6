import {act, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';
import {flagStore} from '@/runtime/stores';
import {places} from '../places';
import {DashboardTabs} from './DashboardTabs';

test('the flags decide who has challenges, and who has price recommendations', async () => {
  const keys = ['gamification', 'price_recommendation'];
  const named = keys.map(key => [key, {...places.widgets[key], Widget: () => <Text>{key}</Text>}]);
  jest.replaceProperty(places, 'widgets', Object.fromEntries(named));
  render(<DashboardTabs isReturning cards={keys.map(key => ({key}))} />);
  const shown = () => screen.getAllByText(/^[a-z_]+$/).map(({props}) => props.children);
  expect(shown()).toEqual(['price_recommendation']);
  const flags = {enableGamificationFlow: true, enableReverseAPIChanges: true};
  act(() => flagStore.setState(({keys}) => ({keys: {...keys, ...flags}})));
  await screen.findByText('gamification');
  expect(shown()).toEqual(['gamification']);
});

test('a widget that comes in late leaves the ones below it as they are', async () => {
  let made = 0;
  function Widget() {
    const [name] = useState(() => `widget ${++made}`);
    return <Text>{name}</Text>;
  }
  const {gamification} = places.widgets;
  const widgets = {gamification: {...gamification, Widget}, graph: {Widget}, kpis: {Widget}};
  jest.replaceProperty(places, 'widgets', {...places.widgets, ...widgets});
  const setFlag = (enableGamificationFlow: boolean) =>
    flagStore.setState(({keys}) => ({keys: {...keys, enableGamificationFlow}}));
  setFlag(false);
  render(<DashboardTabs isReturning cards={Object.keys(widgets).map(key => ({key}))} />);
  const shown = () => screen.getAllByText(/^widget/).map(({props}) => props.children);
  expect(shown()).toEqual(['widget 1', 'widget 2']);
  act(() => setFlag(true));
  await screen.findByText('widget 3');
  expect(shown()).toEqual(['widget 3', 'widget 1', 'widget 2']);
});
