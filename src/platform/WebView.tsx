import {type ReactElement, type Ref, useImperativeHandle, useRef} from 'react';
import {type StyleProp, type ViewStyle} from 'react-native';
import {WebView as PhoneWebView} from 'react-native-webview';

export interface WebViewHandle {
  reload(): void;
  /** One step back inside the page. */
  goBack(): void;
  /** Runs a script in the page; a browser cannot. */
  run(script: string): void;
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
  source: {uri: string} | {html: string};
  /** Asked before each page is loaded, the first one excepted. */
  shouldLoad?: (url: string) => boolean;
  onLoadStart?: (url: string) => void;
  onLoadEnd?: (url: string) => void;
  onPlaceChange?: (place: PagePlace) => void;
  onMessage?: (message: PageMessage) => void;
  /** Shown in place of a page that failed to load. */
  renderError?: () => ReactElement;
  /** Runs in each loaded page; a browser runs none. */
  injectedJavaScript?: string;
  /** What the user agent ends with. */
  applicationName?: string;
  pullToRefresh?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function WebView({
  ref,
  source,
  shouldLoad,
  onLoadStart,
  onLoadEnd,
  onPlaceChange,
  onMessage,
  applicationName,
  pullToRefresh,
  ...rest
}: WebViewProps) {
  const view = useRef<PhoneWebView>(null);
  useImperativeHandle(ref, () => ({
    reload: () => view.current?.reload(),
    goBack: () => view.current?.goBack(),
    run: script => view.current?.injectJavaScript(`${script};true`),
  }));
  return (
    <PhoneWebView
      ref={view}
      source={source}
      // Frames inside the page load what they like; only the page itself is asked for.
      onShouldStartLoadWithRequest={({url, isTopFrame}) =>
        isTopFrame === false || (shouldLoad?.(url) ?? true)
      }
      onLoadStart={({nativeEvent}) => onLoadStart?.(nativeEvent.url)}
      onLoadEnd={({nativeEvent}) => onLoadEnd?.(nativeEvent.url)}
      onNavigationStateChange={onPlaceChange}
      onMessage={({nativeEvent}) => onMessage?.(nativeEvent)}
      applicationNameForUserAgent={applicationName}
      pullToRefreshEnabled={pullToRefresh}
      allowsBackForwardNavigationGestures
      cacheEnabled
      sharedCookiesEnabled
      startInLoadingState
      {...rest}
    />
  );
}
