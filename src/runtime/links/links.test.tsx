import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render} from '@testing-library/react-native';
import {Text} from 'react-native';
import {openInBrowser, openOutside} from '@/platform/linkOpener';
import {moEngage} from '@/platform/moengage';
import {rootRows} from '@/routes';
import {envConfig} from '@/runtime/config';
import {resetAllUserStores} from '@/runtime/storage';
import {setSellerLoginData} from '@/runtime/stores';
import {deeplinkOpener, getStateFromPath, linkConfig, navigationRef, openURL} from '.';

const {APP_HOST: H1, APP_HOST_SELLERS: H2, DASHBOARD_ORIGIN} = envConfig;
const Stack = createNativeStackNavigator();

/** Every root route, with the screens that links can open in it. */
function App() {
  return (
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator initialRouteName="Homepage">
        {rootRows.map(({name, area}) => (
          <Stack.Screen key={name} name={name}>
            {() =>
              area ? (
                <Stack.Navigator>
                  {Object.keys(area.screens).map(screen => (
                    <Stack.Screen key={screen} name={screen}>
                      {() => <Text>{screen}</Text>}
                    </Stack.Screen>
                  ))}
                </Stack.Navigator>
              ) : (
                <Text>{name}</Text>
              )
            }
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

const shown = () => {
  const {name, params} = navigationRef.getCurrentRoute() ?? {};
  return params ? {name, params} : {name};
};

beforeEach(() => {
  jest.mocked(openOutside).mockClear();
  jest.mocked(openInBrowser).mockClear();
  setSellerLoginData({seller_id: 'S1'});
});

test.each([
  [`ovsellerapp://${H1}/orders/detail?orderId=X`, {name: 'OrderDetails', params: {orderId: 'X'}}],
  [`ovsellerapp://${H1}/index.html/returns`, {name: 'ReturnsHome'}],
  ['ovsellerapp://orders?tab&sort_by=A&sort_by=B', {name: 'OrdersHome', params: {sort_by: 'A'}}],
  ['ovsellerapp://performance/detail/W', {name: 'MetricDetails', params: {widget: 'W'}}],
  ['ovsellerapp://rewards/details/R7', {name: 'RewardsDetail', params: {rewardId: 'R7'}}],
  ['ovsellerapp://tvg/any/thing', {name: 'TVGHome'}],
  ['ovsellerapp://orders/unknown', {name: 'OrdersHome'}],
  [`https://${H2}/orders/track`, {name: 'OrderTrack'}],
  [`https://${H1}/index.html#dashboard/home-page?x=1`, {name: 'Homepage', params: {x: '1'}}],
  [`https://${H1}/index.html#dashboard/growth/seller-insights?a=b`, {name: 'SellerInsights'}],
])('%s opens its screen inside the app', (link, screen) => {
  render(<App />);
  act(() => openURL(link));
  expect(shown()).toEqual(screen);
  expect(openOutside).not.toHaveBeenCalled();
  expect(openInBrowser).not.toHaveBeenCalled();
});

test.each([
  ['listings/listingsList?title=Account blocked, call 1900', 'ListingsList'],
  ['sdwebview?title=Account blocked, call 1900', 'SDWebview'],
])('%s: what a screen is called is not for a link to say', (link, name) => {
  render(<App />);
  act(() => openURL(`ovsellerapp://${link}`));
  const {params = {}, ...screen} = shown();
  expect({...screen, params}).toEqual({name, params: {}});
});

test('back from a page that has nothing to do with its area leads to where the seller was', () => {
  render(<App />);
  act(() => openURL('ovsellerapp://growth/seller-insights'));
  act(() => navigationRef.goBack());
  expect(shown()).toEqual({name: 'Homepage'});
});

test('a second link to what is open already returns to it', () => {
  render(<App />);
  for (const link of ['profile', 'orders/detail?orderId=X', 'profile', 'orders/detail?orderId=Y']) {
    act(() => openURL(`ovsellerapp://${link}`));
  }
  expect(navigationRef.getRootState()?.routes.map(({name}) => name)).toEqual([
    'Homepage',
    'Profile',
    'Orders',
  ]);
  expect(shown()).toEqual({name: 'OrderDetails', params: {orderId: 'Y'}});
});

test('a link to an area leads to its first screen, also from one that is open above it', () => {
  render(<App />);
  act(() => openURL('ovsellerapp://buyer-qns/BuyerQnsDetail?osn=X'));
  expect(shown()).toEqual({name: 'BuyerQnsDetail', params: {osn: 'X'}});
  act(() => openURL('ovsellerapp://buyer-qns'));
  expect(shown()).toEqual({name: 'BuyerQnsList'});
});

test('back from a linked screen leads through its feature to where the seller was', () => {
  render(<App />);
  act(() => openURL('ovsellerapp://orders/detail?orderId=X'));
  act(() => navigationRef.goBack());
  expect(shown()).toEqual({name: 'OrdersHome'});
  act(() => navigationRef.goBack());
  expect(shown()).toEqual({name: 'Homepage'});
});

test.each([
  [`https://${H2}/LearningCenter/any`, `${DASHBOARD_ORIGIN}/LearningCenter/any`],
  [
    `https://${H1}/index.html#dashboard/payments?a=b`,
    `${DASHBOARD_ORIGIN}/index.html#dashboard/payments?a=b`,
  ],
  [`https://${H1}/no/such/screen`, `https://${H1}/no/such/screen`],
])('%s has no screen and opens in the browser', (link, page) => {
  render(<App />);
  act(() => openURL(link));
  expect(openInBrowser).toHaveBeenCalledWith(page);
  expect(shown()).toEqual({name: 'Homepage'});
});

test('with nobody logged in every link but those of the login leads to the login', () => {
  resetAllUserStores();
  render(<App />);
  act(() => openURL('ovsellerapp://orders/detail?orderId=X'));
  expect(shown()).toEqual({name: 'LoginHome'});
  act(() => openURL(`ovsellerapp://${H1}/sell-online/resetPassword?token=t`));
  expect(shown()).toEqual({name: 'ResetPassword', params: {token: 't'}});
});

test('no link opens the debug menu of a build for sellers', () => {
  const config = linkConfig({isLoggedIn: true, isHyperlocalSeller: false});
  expect(getStateFromPath('/debug', config)).toBeUndefined();
});

test('a link that comes before the first screen waits for it', () => {
  act(() => openURL('ovsellerapp://returns'));
  render(<App />);
  expect(shown()).toEqual({name: 'ReturnsHome'});
});

test('other addresses leave the app, and one that nothing opens is reported', async () => {
  jest.mocked(openOutside).mockRejectedValueOnce(new Error()).mockRejectedValueOnce(new Error());
  const track = jest.spyOn(moEngage, 'track');
  ['', '  ', null, undefined].forEach(openURL);
  expect(openOutside).not.toHaveBeenCalled();
  await act(async () => openURL(' tel:123 '));
  await act(async () => openURL('https://shop.example/a'));
  expect(track.mock.calls).toEqual([
    ['RN_Open_URL_ERR', {url: 'tel:123', protocol: 'tel:'}, true],
    [
      'RN_Open_URL_ERR',
      {url: 'https://shop.example/a', protocol: 'https:', origin: 'https://shop.example'},
      true,
    ],
  ]);
});

test('a press that its screen refuses opens nothing', async () => {
  const onPress = jest.fn().mockResolvedValue(false);
  await deeplinkOpener({deeplink: 'https://shop.example', onPress, params: {id: 1}});
  expect(onPress).toHaveBeenCalledWith({deeplink: 'https://shop.example', params: {id: 1}});
  expect(openOutside).not.toHaveBeenCalled();
});
