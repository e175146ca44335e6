import {type ReactElement, type Ref, useImperativeHandle, useRef, useState} from 'react';
import {Platform, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {WebView as PhoneWebView} from 'react-native-webview';
import {isWebPage} from './webPage';

export interface WebViewHandle {
  reload(): void;
  /** One step back inside the page. */
  goBack(): void;
  /** Runs a script in the page; a browser cannot. */
  run(script: string): void;
  /** Of a page that plays one. */
  pauseVideo(): void;
  /** Drops a page that was loaded without asking, for the one before it. */
  leavePage(): void;
}

/** Where the view's page is now. */
export interface PagePlace {
  url: string;
  canGoBack: boolean;
}

export interface PageMessage {
  data: string;
  /** Address of the page that posted it, as far as the platform tells. */
  url?: string;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** A browser sends no headers of ours. */
  source: {uri: string; headers?: Record<string, string>} | {html: string};
  /**
   * Asked before each page is loaded, the first one excepted, and for links that lead to other apps. An
   * Android phone waits a quarter of a second for the answer, and asks for no page that a form opens.
   */
  shouldLoad?: (url: string) => boolean;
  onLoadStart?: (url: string) => void;
  onLoadEnd?: (url: string) => void;
  onPlaceChange?: (place: PagePlace) => void;
  onMessage?: (message: PageMessage) => void;
  /**
   * Shown in place of a page that failed to load, or that the phone has ended. An error that the server
   * answers with counts for the first page alone: further in a bank may say by it what has become of a payment.
   */
  renderError?: () => ReactElement;
  /** Runs in each loaded page; a browser runs none. */
  injectedJavaScript?: string;
  /** The same, but before the page itself begins. */
  scriptAtStart?: string;
  /** What the user agent ends with. */
  applicationName?: string;
  pullToRefresh?: boolean;
  /** Videos in the page begin by themselves and play where they stand. */
  autoplaysVideos?: boolean;
  /** On phones, unless told otherwise; a browser keeps pages as it likes. */
  cacheEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function WebView({
  ref,
  source,
  shouldLoad = isWebPage,
  onLoadStart,
  onLoadEnd,
  onPlaceChange,
  onMessage,
  scriptAtStart,
  applicationName,
  pullToRefresh,
  autoplaysVideos = false,
  renderError,
  ...rest
}: WebViewProps) {
  const view = useRef<PhoneWebView>(null);
  const [firstPage, setFirstPage] = useState<'awaited' | 'refused' | 'shown' | 'ended'>('awaited');
  const turn = (from: typeof firstPage, to: typeof firstPage) =>
    setFirstPage(current => (current === from ? to : current));
  useImperativeHandle(ref, () => ({
    reload() {
      // Not as the page starts: Android tells of that only after the server's error.
      turn('refused', 'awaited');
      turn('ended', 'awaited');
      view.current?.reload();
    },
    goBack: () => view.current?.goBack(),
    run: script => view.current?.injectJavaScript(`${script};true`),
    pauseVideo: () =>
      view.current?.injectJavaScript("document.querySelector('video')?.pause();true"),
    leavePage() {
      view.current?.stopLoading();
      // An iPhone asks for every page; Android has this one in its history by now.
      if (Platform.OS === 'android') view.current?.goBack();
    },
  }));
  // While another app is in front, phones may take a page's memory. Its view is of no use then.
  const end = () => {
    setFirstPage('ended');
    onPlaceChange?.({url: '', canGoBack: false});
  };
  if (firstPage === 'ended' && renderError) return <View style={styles.fill}>{renderError()}</View>;
  return (
    <View style={styles.fill}>
      <PhoneWebView
        ref={view}
        source={source}
        // By itself the view opens other apps only where the phone lists them beforehand.
        originWhitelist={['*']}
        // Frames inside the page load what they like, and inline pages have sections; only the page
        // itself is asked for.
        onShouldStartLoadWithRequest={({url, isTopFrame}) =>
          isTopFrame === false || /^about:blank(#|$)/.test(url) || shouldLoad(url)
        }
        onLoadStart={({nativeEvent}) => onLoadStart?.(nativeEvent.url)}
        onHttpError={() => turn('awaited', 'refused')}
        onLoad={() => turn('awaited', 'shown')}
        // Android tells of an end first, though nothing was shown.
        onError={({nativeEvent}) => {
          if (!nativeEvent.canGoBack) turn('shown', 'awaited');
        }}
        onLoadEnd={({nativeEvent}) => onLoadEnd?.(nativeEvent.url)}
        onContentProcessDidTerminate={end}
        onRenderProcessGone={end}
        renderError={renderError}
        onNavigationStateChange={onPlaceChange}
        onMessage={({nativeEvent}) => onMessage?.(nativeEvent)}
        injectedJavaScriptBeforeContentLoaded={scriptAtStart}
        applicationNameForUserAgent={applicationName}
        pullToRefreshEnabled={pullToRefresh}
        mediaPlaybackRequiresUserAction={!autoplaysVideos}
        allowsInlineMediaPlayback={autoplaysVideos}
        allowsBackForwardNavigationGestures
        cacheEnabled
        sharedCookiesEnabled
        startInLoadingState
        {...rest}
      />
      {firstPage === 'refused' && renderError?.()}
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
