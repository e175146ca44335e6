import {fireEvent, render, screen} from '@testing-library/react-native';
import {ScrollView, StyleSheet, Text} from 'react-native';
import type {ReactTestInstance} from 'react-test-renderer';
import {Phone} from '@test/Phone';
import {OvColors} from '../theme/colours';
import {CustomTabView} from './CustomTabView';
import {PageMenu} from './PageMenu';
import {ScrollableTabView, ScrollableTabViewSection} from './ScrollableTabView';
import {Tab, Tabs, useTabs} from './Tabs';

test.each(['primary', 'secondary', 'inverted'] as const)(
  'the count of the open tab can be read in the theme "%s"',
  theme => {
    render(
      <CustomTabView
        theme={theme}
        hasCount
        navigationState={{index: 0, routes: [{key: 'open', title: 'Open', data: {count: 12}}]}}
        onIndexChange={jest.fn()}
        renderScene={() => null}
      />,
      {wrapper: Phone},
    );
    // The bar draws every label twice, for the tab closed and open, and fades between them.
    const [, count] = screen.getAllByText('12');
    const backgroundOf = (element: ReactTestInstance | null): unknown =>
      element &&
      (StyleSheet.flatten(element.props.style)?.backgroundColor ?? backgroundOf(element.parent));
    const {color} = StyleSheet.flatten(count.props.style);
    expect([OvColors.Blue, OvColors.White]).toContain(color);
    expect([OvColors.Blue, OvColors.White]).toContain(backgroundOf(count));
    expect(backgroundOf(count)).not.toBe(color);
  },
);

test('the page stays while the owner keeps the index', () => {
  const onIndexChange = jest.fn();
  const routes = ['Open', 'Closed'].map(title => ({key: title, title}));
  render(
    <CustomTabView
      navigationState={{index: 0, routes}}
      onIndexChange={onIndexChange}
      renderScene={({route}) => <Text>{`${route.title} tickets`}</Text>}
    />,
    {wrapper: Phone},
  );
  fireEvent.press(screen.getByRole('tab', {name: 'Closed'}));
  expect(onIndexChange.mock.calls).toEqual([[1]]);
  expect(screen.getByText('Open tickets')).toBeOnTheScreen();
  expect(screen.queryByText('Closed tickets')).not.toBeOnTheScreen();
});

function Steps({step}: {step: string}) {
  const [{activeTab}, {changeTab}] = useTabs(step);
  return (
    <Tabs activeTab={activeTab}>
      <Tab id="password">
        <Text onPress={() => changeTab('otp')}>Password</Text>
      </Tab>
      <Tab id="otp">
        <Text>One-time password</Text>
      </Tab>
      <Tab id="forgotten">
        <Text>Forgotten</Text>
      </Tab>
    </Tabs>
  );
}

test('a step that comes from outside wins over the one chosen before', () => {
  render(<Steps step="password" />);
  fireEvent.press(screen.getByText('Password'));
  expect(screen.getByText('One-time password')).toBeOnTheScreen();
  screen.rerender(<Steps step="forgotten" />);
  expect(screen.getByText('Forgotten')).toBeOnTheScreen();
  expect(screen.queryByText('One-time password')).not.toBeOnTheScreen();
});

test('without a step the first is shown; a child without id is a mistake', () => {
  render(<Steps step="" />);
  expect(screen.getByText('Password')).toBeOnTheScreen();
  jest.spyOn(console, 'error').mockImplementation();
  const empty = null;
  expect(() =>
    render(
      <Tabs>
        {empty}
        <Tab id="password" />
      </Tabs>,
    ),
  ).toThrow('Every child of Tabs');
});

test('a disabled menu item neither closes the menu nor calls anything', () => {
  const onSelect = jest.fn();
  render(<PageMenu menu={[{label: 'Download', disabled: true}]} onSelect={onSelect} />);
  fireEvent.press(screen.getByLabelText('More options'));
  fireEvent.press(screen.getByText('Download'));
  expect(screen.getByText('Download')).toBeOnTheScreen();
  expect(onSelect).not.toHaveBeenCalled();
});

test('the tabs of a page of sections follow it, and lead through it', () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockImplementation();
  const heights = {Price: 300, Stock: 200, Pictures: 400};
  render(
    <ScrollableTabView testID="page">
      {Object.keys(heights).map(label => (
        <ScrollableTabViewSection key={label} testID={label} tabLabel={label} />
      ))}
    </ScrollableTabView>,
    {wrapper: Phone},
  );
  let y = 48;
  for (const [label, height] of Object.entries(heights)) {
    fireEvent(screen.getByTestId(label), 'layout', {nativeEvent: {layout: {y, height}}});
    y += height;
  }
  expect(screen.getByRole('tab', {selected: true, name: 'Price'})).toBeOnTheScreen();
  fireEvent.scroll(screen.getByTestId('page'), {nativeEvent: {contentOffset: {y: 300}}});
  expect(screen.getByRole('tab', {selected: true, name: 'Stock'})).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('tab', {name: 'Pictures'}));
  expect(scrollTo).toHaveBeenLastCalledWith({y: 501});
});

test('a page follows the section asked for while what stands above it grows, until the seller scrolls', () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockImplementation();
  scrollTo.mockClear();
  render(
    <ScrollableTabView testID="page" initialActiveIndex={1}>
      <ScrollableTabViewSection testID="first" tabLabel="Price" />
      <ScrollableTabViewSection testID="second" tabLabel="Stock" />
    </ScrollableTabView>,
    {wrapper: Phone},
  );
  const layOut = (section: string, y: number) =>
    fireEvent(screen.getByTestId(section), 'layout', {nativeEvent: {layout: {y}}});
  layOut('first', 48);
  layOut('second', 400);
  // What stands above has grown.
  layOut('second', 500);
  expect(scrollTo.mock.calls).toEqual([[{y: 353}], [{y: 453}]]);
  fireEvent(screen.getByTestId('page'), 'touchStart');
  layOut('second', 600);
  expect(scrollTo).toHaveBeenCalledTimes(2);

  fireEvent.press(screen.getByRole('tab', {name: 'Stock'}));
  layOut('second', 700);
  expect(scrollTo.mock.calls.slice(2)).toEqual([[{y: 553}], [{y: 653}]]);
});
