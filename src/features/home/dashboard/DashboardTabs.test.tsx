import {act, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {flagStore} from '@/runtime/stores';
import {DashboardTabs} from './DashboardTabs';

test('a widget can be for those sellers alone who have a flag', () => {
  const challenge = {
    Widget: () => <Text>Challenge</Text>,
    isShown: ({enableGamificationFlow}: {enableGamificationFlow?: boolean}) =>
      enableGamificationFlow === true,
  };
  render(<DashboardTabs cards={[{key: 'challenge'}]} components={{challenge}} />);
  expect(screen.queryByText('Challenge')).toBeNull();
  act(() => flagStore.setState(({keys}) => ({keys: {...keys, enableGamificationFlow: true}})));
  expect(screen.getByText('Challenge')).toBeOnTheScreen();
});
