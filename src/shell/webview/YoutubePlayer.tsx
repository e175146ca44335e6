import {useEffect, useRef} from 'react';
import {useWindowDimensions, View} from 'react-native';
import {WebView, type WebViewHandle} from '@/platform/WebView';
import {envConfig} from '@/runtime/config';
import {useAppState} from '@/runtime/util';

/** Width by height. */
const SHAPE = 1.7777;

/** The button that closes it stands over it, and its own buttons at its lower edge. */
const ROOM_ABOVE = 56;

interface YoutubePlayerProps {
  videoId: string;
  /** Whether what it stands in is open. */
  playing: boolean;
}

/** A video that plays as it appears, and no longer than it is open and the app in front. */
export default function YoutubePlayer({videoId, playing}: YoutubePlayerProps) {
  const window = useWindowDimensions();
  const width = Math.min(window.width, (window.height - ROOM_ABOVE) * SHAPE);
  const view = useRef<WebViewHandle>(null);
  const appState = useAppState();
  const isWatched = playing && appState === 'active';
  useEffect(() => {
    if (!isWatched) view.current?.pauseVideo();
  }, [isWatched]);

  return (
    <View style={{alignSelf: 'center', width, height: width / SHAPE}}>
      <WebView
        ref={view}
        autoplaysVideos
        source={{
          // `enablejsapi`: a player in a frame then listens to the page around it.
          uri: `${envConfig.VIDEO_HOST}/embed/${encodeURIComponent(videoId)}?autoplay=1&playsinline=1&enablejsapi=1`,
          // The video host plays nothing for pages that don't say who they are.
          headers: {Referer: envConfig.DASHBOARD_ORIGIN},
        }}
        // Links in the player lead to the video host's own pages.
        shouldLoad={url => url.startsWith(`${envConfig.VIDEO_HOST}/embed/`)}
      />
    </View>
  );
}
