import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {watchAppState} from '@test/watchAppState';
import {watchWay} from '@test/watchWay';
import {openOutside} from '@/platform/linkOpener';
import {flagStore} from '@/runtime/stores';
import {type TextStory} from './requests.types';
import {SellerStories} from './SellerStories';
import {getStoriesConfig} from './storiesToPlay';

const card = (title: string, data: object = {}) => ({
  __typename: 'CardStory',
  type: 'CardStory',
  trackingData: null,
  data: {
    title,
    dataPrimary: '<p>Sold for</p><h3>{{ sales }}</h3>',
    dataSecondary: ['In {{states}} states'],
    dataTertiary: null,
    image: null,
    backGroundImage: null,
    cta: null,
    appCTA: null,
    cta_title: null,
    interaction: null,
    ...data,
  },
});

async function openHome(sellerStories: object[], trigger: object = {}) {
  const marketplace = await openMarketplace('demo');
  const storiesTrigger = {
    storiesTriggerImg: 'https://p.test/year.png',
    actionType: null,
    redirectUrl: null,
    trackingData: null,
    ...trigger,
  };
  const data = {
    sellerStoriesData: {data: {sales: '₹6,100', states: 19}},
    getSellerStories: {mobile: {storiesTrigger, sellerStories}},
  };
  marketplace.next({path: 'sellerStories', body: {data}});
  renderFeature('Homepage', SellerStories);
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(marketplace.calls).toHaveLength(0);
  act(() => flagStore.setState(({keys}) => ({keys: {...keys, mobileAppStories: true}})));
  await waitFor(() => expect(marketplace.calls).toHaveLength(1));
  await act(() => jest.advanceTimersByTimeAsync(100));
}

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

/** The title of the story in view. */
const shown = () => screen.queryByText(/^(First|Second)$/)?.props.children as string | undefined;

async function openStories(...stories: object[]) {
  await openHome(stories);
  fireEvent.press(screen.getByLabelText('Your stories'));
  await screen.findByText('First');
}

test('taps lead on and back; after the last story they close', async () => {
  await openStories(card('First'), card('Second'));
  expect(screen.getByText('₹6,100')).toBeOnTheScreen();
  const tap = (half: string) => {
    fireEvent.press(screen.getByLabelText(half));
    return shown();
  };
  expect([tap('Next story'), tap('Previous story'), tap('Previous story')]).toEqual([
    'Second',
    'First',
    'First',
  ]);
  tap('Next story');
  tap('Next story');
  await pass(1);
  expect(shown()).toBeUndefined();
});

test('a story runs for 30 seconds, anew after it was held, and on after the app was left', async () => {
  const goTo = watchAppState();
  await openStories(card('First'), card('Second'));
  await pass(15);
  fireEvent(screen.getByLabelText('Next story'), 'longPress');
  await pass(60);
  fireEvent(screen.getByLabelText('Next story'), 'pressOut');
  await pass(29);
  expect(shown()).toBe('First');
  await pass(2);
  expect(shown()).toBe('Second');

  await pass(9);
  await goTo('background');
  await pass(60);
  await goTo('active');
  await pass(18);
  expect(shown()).toBe('Second');
  await pass(4);
  await pass(1); // it slides away
  expect(shown()).toBeUndefined();
});

test('the button of a story opens its link and closes the stories', async () => {
  await openStories(
    card('First', {cta: 'https://web.test', appCTA: 'ovsellerapp://listings', cta_title: 'Look'}),
  );
  const way = watchWay();
  fireEvent.press(screen.getByText('Look'));
  expect(way()).toMatchObject({name: 'Listings'});
  await pass(1);
  expect(shown()).toBeUndefined();
});

test('without a story to play there is nothing to open, unless it leads elsewhere', async () => {
  await openHome([card('First', {dataPrimary: '{{returns}}'})]);
  expect(screen.queryByLabelText('Your stories')).not.toBeOnTheScreen();
  screen.unmount();

  await openHome([], {actionType: 'REDIRECT_URL', redirectUrl: 'https://year.test'});
  const tell = jest.spyOn(Alert, 'alert').mockImplementation();
  jest.mocked(openOutside).mockRejectedValueOnce(new Error('No app takes it'));
  fireEvent.press(screen.getByLabelText('Your stories'));
  expect(openOutside).toHaveBeenCalledWith('https://year.test');
  await waitFor(() => expect(tell.mock.lastCall?.[1]).toBe('Unable to open the link'));
});

test.each([
  [0, []],
  ['', []],
  [null, []],
  ['0', ['0 sold']],
  [7, ['7 sold']],
])('a story about %j sales reads %j', (sales, texts) => {
  const story = card('First', {dataPrimary: '{{sales}} sold'}) as TextStory;
  const told = getStoriesConfig({sales}, [story]) as TextStory[];
  expect(told.map(({data}) => data?.dataPrimary)).toEqual(texts);
  expect(told.flatMap(({data}) => data?.dataSecondary ?? [])).toEqual(
    texts.map(() => 'In  states'),
  );
});
