import {render} from '@testing-library/react-native';
import {watchAppState} from '@test/watchAppState';
import {type WebViewProps} from '@/platform/WebView';
import YoutubePlayer from './YoutubePlayer';

const mockPause = jest.fn();

jest.mock('@/platform/WebView', () => ({
  WebView({ref}: WebViewProps) {
    Object.assign(ref as object, {current: {pauseVideo: mockPause}});
    return null;
  },
}));

test('a video pauses when the seller leaves the app, and when it is closed', async () => {
  const goTo = watchAppState();
  const {rerender} = render(<YoutubePlayer videoId="v1" playing />);
  expect(mockPause).not.toHaveBeenCalled();

  await goTo('background');
  expect(mockPause).toHaveBeenCalledTimes(1);
  await goTo('active');
  // The app is in front again, so this second pause comes from `playing` alone.
  rerender(<YoutubePlayer videoId="v1" playing={false} />);
  expect(mockPause).toHaveBeenCalledTimes(2);
});
