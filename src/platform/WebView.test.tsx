import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {NativeModules, Text} from 'react-native';
import type * as OnPhones from './WebView';
import {type WebViewHandle} from './WebView';

const shouldStartLoadWithLockIdentifier = jest.fn();
NativeModules.RNCWebViewModule = {shouldStartLoadWithLockIdentifier};
const {WebView} = jest.requireActual<typeof OnPhones>('./WebView');

/** The phone asks whether the view may load an address, and gets this answer. */
function mayLoad(url: string, request: object = {isTopFrame: true}): boolean {
  const [view] = screen.UNSAFE_getAllByType('RNCWebView' as never);
  view.props.onShouldStartLoadWithRequest({nativeEvent: {url, lockIdentifier: 1, ...request}});
  return shouldStartLoadWithLockIdentifier.mock.lastCall![0];
}

test('a video begins by itself, in its place, where the page is there for it', () => {
  render(<WebView source={{uri: 'https://v.test'}} autoplaysVideos />);
  expect(screen.UNSAFE_getByType('RNCWebView' as never).props).toMatchObject({
    mediaPlaybackRequiresUserAction: false,
    allowsInlineMediaPlayback: true,
  });
});

test.each([
  ['an iPhone', ['loadingStart', 'httpError', 'loadingFinish']],
  ['Android', ['httpError', 'loadingStart', 'loadingFinish']],
])(
  'on %s an error in place of the first page is a failure; what pages further in say is read',
  (_phone, refusal) => {
    const page = createRef<WebViewHandle>();
    render(
      <WebView
        ref={page}
        source={{uri: 'https://d.test'}}
        renderError={() => <Text>RETRY</Text>}
      />,
    );
    const fails = (events: string[]) => {
      const view = screen.UNSAFE_getByType('RNCWebView' as never);
      const details = {nativeEvent: {url: ''}, persist() {}, isDefaultPrevented: () => false};
      events.forEach(event => fireEvent(view, event, details));
      return screen.queryByText('RETRY') !== null;
    };
    expect(fails(refusal)).toBe(true);
    act(() => page.current?.reload());
    expect(fails([])).toBe(false);
    // Where there is no connection Android tells of an end first.
    expect(fails(['loadingFinish', 'loadingError'])).toBe(true);
    act(() => page.current?.reload());
    expect(fails(refusal)).toBe(true);
    act(() => page.current?.reload());
    expect(fails(['loadingStart', 'loadingFinish'])).toBe(false);
    expect(fails(refusal)).toBe(false);
  },
);

test.each(['contentProcessDidTerminate', 'renderProcessGone'])(
  'a page that the phone has ended (%s) is loaded again when the seller asks for it',
  event => {
    const page = createRef<WebViewHandle>();
    const source = {uri: 'https://d.test'};
    render(<WebView ref={page} source={source} renderError={() => <Text>RETRY</Text>} />);
    const views = () => screen.UNSAFE_queryAllByType('RNCWebView' as never);
    fireEvent(views()[0], event, {nativeEvent: {}});
    screen.getByText('RETRY');
    act(() => page.current?.reload());
    expect(views()).toHaveLength(1);
    expect(screen.queryByText('RETRY')).not.toBeOnTheScreen();
  },
);

test('the app is asked for links of every kind, and not for what frames and inline pages load', () => {
  const shouldLoad = jest.fn(() => false);
  render(<WebView source={{uri: 'https://d.test'}} shouldLoad={shouldLoad} />);
  expect(mayLoad('ovsellerapp://orders')).toBe(false);
  expect(mayLoad('tel:1800')).toBe(false);
  expect(shouldLoad.mock.calls).toEqual([['ovsellerapp://orders'], ['tel:1800']]);
  expect(mayLoad('about:blank')).toBe(true);
  expect(mayLoad('about:blank#invoices')).toBe(true);
  expect(mayLoad('https://ads.test', {isTopFrame: false})).toBe(true);
});
