import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {Phone} from '@test/Phone';
import {flagStore, type SellerProfile, sellerStore} from '@/runtime/stores';
import {HamburgerIcon} from '../icons/HamburgerIcon';
import {LowerEdge} from '../layout/lowerEdge';
import {AppNavigationBar} from './AppNavigationBar';
import {CustomBackButton} from './CustomBackButton';
import {NavbarFrame} from './NavbarFrame';
import type {NavbarLayoutProps} from './NavbarLayout';
import {NavbarLayoutWrapper} from './NavbarLayoutWrapper';

const Stack = createNativeStackNavigator();
const onBackPress = jest.fn();

const navigation = createNavigationContainerRef();

/** The navbar of a screen that was opened from another one. */
function openScreen(
  props: NavbarLayoutProps,
  edge: 'tabBar' | 'phone' = 'phone',
  names = ['Beneath', 'Screen'],
) {
  const Screen = () => (
    <LowerEdge value={edge}>
      <NavbarLayoutWrapper title="Title" {...props} />
    </LowerEdge>
  );
  render(
    <NavigationContainer
      ref={navigation}
      initialState={{index: 1, routes: names.map(name => ({name}))}}>
      <Stack.Navigator screenOptions={{headerShown: false}}>
        <Stack.Screen name="Beneath">{() => <Text>Beneath</Text>}</Stack.Screen>
        <Stack.Screen name="Screen" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
    {wrapper: Phone},
  );
}

const setLook = (enableBottomNavigation: boolean) =>
  act(() => flagStore.setState(({keys}) => ({keys: {...keys, enableBottomNavigation}})));
afterEach(() => setLook(true));

test.each<[edge: 'tabBar' | 'phone', props: NavbarLayoutProps, isShown: boolean]>([
  ['tabBar', {BackIcon: CustomBackButton, onBackPress}, true],
  ['tabBar', {BackIcon: HamburgerIcon, onBackPress}, false],
  ['tabBar', {onBackPress}, false],
  ['phone', {onBackPress}, true],
  ['phone', {}, true],
])('above the %s of the look with tabs, with %j', (edge, props, isShown) => {
  openScreen(props, edge);
  expect(screen.queryByText('Title') !== null).toBe(isShown);
});

test('without tab bar and drawer, the bar of an area leads back', () => {
  openScreen({BackIcon: HamburgerIcon, onBackPress});
  fireEvent.press(screen.getByLabelText('Back-Icon'));
  expect(screen.getByText('Beneath')).toBeOnTheScreen();
});

test.each([
  ['RETAIL', 2],
  ['HYPERLOCAL', 0],
])('a %s seller has %s ways to the help center and the inbox', (marketplace_context, count) => {
  setLook(false);
  const profile = {marketplace_domain: 'ORVANTA', marketplace_context};
  act(() => sellerStore.setState({sellerData: {profile} as SellerProfile}));
  render(<AppNavigationBar />, {
    wrapper: ({children}) => (
      <Phone>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{headerShown: false}}>
            <Stack.Screen name="Screen">{() => children}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </Phone>
    ),
  });
  expect(screen.queryAllByLabelText(/^(Help|Notification-Icon)$/)).toHaveLength(count);
});

test.each([
  [false, 'Title'],
  [true, 'Beneath'],
])('leaves the screen only when its own answer is %s', async (answer, shown) => {
  setLook(false);
  openScreen({handleDrawerBehaviour: true, onBackPress: async () => answer});
  await act(async () => fireEvent.press(screen.getByLabelText('Back-Icon')));
  expect(screen.getByText(shown)).toBeOnTheScreen();
  expect(screen.queryByText('Title') !== null).toBe(!answer);
});

test('the icon says what it does, also when the screen above has gone', async () => {
  setLook(false);
  openScreen({handleDrawerBehaviour: true}, 'phone', ['Screen', 'Beneath']);
  await act(async () => navigation.goBack());
  expect(screen.UNSAFE_queryByType(HamburgerIcon)).not.toBeNull();
});

test('actions without room are in the menu, which is gone before they run', () => {
  const onPress = jest.fn();
  openScreen({
    onBackPress,
    maxActionsVisible: 1,
    Actions: [{Component: () => <Text>Search</Text>}, {overflowTitle: 'Download', onPress}],
  });
  expect(screen.getByText('Search')).toBeOnTheScreen();

  fireEvent.press(screen.getByLabelText('More options'));
  fireEvent.press(screen.getByText('Download'));
  act(() => jest.advanceTimersByTime(299));
  expect(onPress).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Download')).not.toBeOnTheScreen();
});

test("the shell's frame may take the bar's place", () => {
  render(
    <NavigationContainer>
      <NavbarFrame value={() => <Text>Important Message!</Text>}>
        <NavbarLayoutWrapper title="Title" />
      </NavbarFrame>
    </NavigationContainer>,
  );
  expect(screen.getByText('Important Message!')).toBeOnTheScreen();
  expect(screen.queryByText('Title')).not.toBeOnTheScreen();
});
