/*
 * Tests the frame of a widget together with its requests, against a pretended marketplace and a
 * mocked position on the screen. `openBelowTheFold` draws a widget far down and hands back
 * `scrollTo`, which moves it, and `asked`, which counts the calls made. The tests then check when
 * a widget asks, how often, and what it still shows when drawn anew.
 */
import {type TypedDocumentNode} from '@apollo/client';
import {act, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {gql, type ReplyOf, useGQLQuery} from '@/runtime/graphql';
import {navigationRef} from '@/runtime/links';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {createScrollSignal, ScrollSignalContext} from '@/ui/layout';
import {measureInWindow} from '@/ui/layout/measureInWindow';
import {useGetWidgetData} from './useGetWidgetData';
import {Widget} from './Widget';

// Without layout in a test, the position of a widget has to be given by hand.
jest.mock('@/ui/layout/measureInWindow');

const GET_STATE: TypedDocumentNode<{sellerState: string | null}, object> = gql`
  query GetState {
    sellerState
  }
`;

interface StateProps {
  request: {data: ReplyOf<typeof GET_STATE> | null; loading: boolean; error: unknown};
  fetch: () => unknown;
}

/**
 * An answer with a null `sellerState` counts as empty: `dataLoaded` is false although the request
 * succeeded.
 */
const State = ({request, fetch}: StateProps) => (
  <Widget dataLoaded={Boolean(request.data?.sellerState)} requests={[request]} onRefresh={fetch}>
    <Text>{request.data?.sellerState}</Text>
  </Widget>
);

/**
 * Asks as soon as it is drawn, wherever it stands.
 */
function StateWidget() {
  const [request, {fetch}] = useGQLQuery(GET_STATE);
  return <State request={request} fetch={fetch} />;
}

/**
 * Asks only when seen. The spread carries `waitsToBeSeen` along, without which the frame would
 * take the widget for loading and not watch its position.
 */
function LazyWidget() {
  const [request, {retry}] = useGetWidgetData({query: GET_STATE, params: {}, parser: data => data});
  return <State request={{...request, data: request.widgetParsedData}} fetch={retry} />;
}

async function openBelowTheFold(answer: object, Content = StateWidget) {
  const marketplace = await openMarketplace('demo');
  // The answer is spread last, so a case can replace the values before it.
  marketplace.next({path: 'GetState', times: 9, ...answer});
  const signal = createScrollSignal();
  const putAt = (y: number) =>
    jest.mocked(measureInWindow).mockResolvedValue({x: 0, y, width: 390, height: 0});
  // The position is set before the signal, because the signal is what makes the frame measure
  // again; the timers then run on for 200 ms.
  const scrollTo = async (y: number) => {
    putAt(y);
    signal.send();
    await act(() => jest.advanceTimersByTimeAsync(200));
  };
  // Has to be set before the first drawing, or the widget might be measured with no position.
  putAt(5_000);
  renderFeature('Homepage', () => (
    <ScrollSignalContext value={signal}>
      <Content />
    </ScrollSignalContext>
  ));
  await scrollTo(5_000);
  return {scrollTo, asked: () => marketplace.calls.length};
}

test('a widget that waits to be seen is asked for when the seller gets there', async () => {
  const {scrollTo, asked} = await openBelowTheFold({}, LazyWidget);
  expect(asked()).toBe(0);
  await scrollTo(500);
  expect(screen.getByText('LIVE')).toBeOnTheScreen();
  expect(asked()).toBe(1);

  // The dashboard is made anew, and what was below the widget stays where it was.
  screen.unmount();
  // Back below the fold, so that the text found next cannot come from the widget being seen, only
  // from the answer already held.
  await scrollTo(5_000);
  renderFeature('Homepage', LazyWidget);
  expect(screen.getByText('LIVE')).toBeOnTheScreen();
  await scrollTo(5_000);
});

// Both ask once when drawn. Seen at 500, the empty one asks again, which makes 2, while the error
// keeps the other at 1. The second visit to 500 adds nothing, as the frame stops watching once
// seen.
test.each([
  ['empty: is asked for once more when seen', {body: {data: {sellerState: null}}}, 2],
  ['failed: stays away', {status: 500, body: {}}, 1],
])('a widget whose answer is %s', async (_name, answer, times) => {
  const {scrollTo, asked} = await openBelowTheFold(answer);
  expect(asked()).toBe(1);
  for (const y of [500, 5_000, 500]) await scrollTo(y);
  expect(asked()).toBe(times);
});

// The frame does not ask after an error, so the request that brings the text has to come from the
// return to the screen.
test('a widget that failed is asked for again when the seller comes back', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: 'GetState', status: 500, body: {}});
  renderFeature('Homepage', StateWidget, undefined, ['More']);
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(screen.queryByText('LIVE')).not.toBeOnTheScreen();
  await act(async () => navigationRef.navigate('More'));
  await act(async () => navigationRef.goBack());
  expect(await screen.findByText('LIVE')).toBeOnTheScreen();
});

test('what a widget holds stays while it is asked for again', async () => {
  await openBelowTheFold({body: {data: {sellerState: 'ON_HOLIDAY'}}});
  expect(screen.getByText('ON_HOLIDAY')).toBeOnTheScreen();
  screen.unmount();
  renderFeature('Homepage', StateWidget);
  // Looked up without waiting: the text has to be there at the first drawing.
  expect(screen.getByText('ON_HOLIDAY')).toBeOnTheScreen();
});
