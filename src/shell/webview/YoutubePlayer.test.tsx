import {act, render} from '@testing-library/react-native';
import {AppState} from 'react-native';
import {type WebViewProps} from '@/platform/WebView';
import YoutubePlayer from './YoutubePlayer';

const mockPause = jest.fn();

jest.mock('@/platform/WebView', () => ({
  WebView({ref}: WebViewProps) {
    Object.assign(ref as object, {current: {pauseVideo: mockPause}});
    return null;
  },
}));

test('a video pauses when the seller leaves the app, and when it is closed', () => {
  let goTo = (_state: string) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    goTo = listener as never;
    return {remove() {}} as never;
  });
  AppState.currentState = 'active';
  const {rerender} = render(<YoutubePlayer videoId="v1" playing />);
  expect(mockPause).not.toHaveBeenCalled();

  act(() => {
    AppState.currentState = 'background';
    goTo('background');
  });
  expect(mockPause).toHaveBeenCalledTimes(1);
  act(() => {
    AppState.currentState = 'active';
    goTo('active');
  });
  rerender(<YoutubePlayer videoId="v1" playing={false} />);
  expect(mockPause).toHaveBeenCalledTimes(2);
});
