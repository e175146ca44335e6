import {useEffect, useRef} from 'react';
import {useWindowDimensions, View} from 'react-native';
import {WebView, type WebViewHandle} from '@/platform/WebView';
import {envConfig} from '@/runtime/config';
import {useAppState} from '@/runtime/util';

/** A video that plays as it appears, and no longer than the app is in front. */
export function YoutubePlayer({videoId}: {videoId: string}) {
  const {width} = useWindowDimensions();
  const view = useRef<WebViewHandle>(null);
  const appState = useAppState();
  useEffect(() => {
    if (appState !== 'active') view.current?.run("document.querySelector('video')?.pause()");
  }, [appState]);

  return (
    <View style={{width, height: width / 1.7777}}>
      <WebView
        ref={view}
        source={{
          uri: `${envConfig.VIDEO_HOST}/embed/${encodeURIComponent(videoId)}?autoplay=1&playsinline=1`,
          // The video host plays nothing for pages that don't say who they are.
          headers: {Referer: envConfig.DASHBOARD_ORIGIN},
        }}
        // Links in the player lead to the video host's own pages.
        shouldLoad={url => url.startsWith(`${envConfig.VIDEO_HOST}/embed/`)}
      />
    </View>
  );
}
