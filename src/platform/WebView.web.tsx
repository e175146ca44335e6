import {useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {type WebViewProps} from './WebView';

const frameStyle = {border: 0, width: '100%', height: '100%'};

/** Whether anything answers at an address; what it answers stays unknown to other origins. */
const answers = (url: string) =>
  fetch(url, {mode: 'no-cors'}).then(
    () => true,
    () => false,
  );

/** What a page in a frame has to tell, since a browser hides where it is. */
interface Navigation {
  type: 'navigation';
  url: string;
  canGoBack: boolean;
}

const isNavigation = (data: unknown): data is Navigation =>
  typeof data === 'object' && (data as Navigation | null)?.type === 'navigation';

/** What players in frames understand. */
const PAUSE_VIDEO = JSON.stringify({event: 'command', func: 'pauseVideo', args: []});

/** Links to an inline page's own sections would lead to the app instead. */
const withOwnSections = (html: string) =>
  html.replace('<head>', '<head><base href="about:srcdoc">');

/**
 * The page in a frame. It runs no scripts of ours, and inline pages cannot reach the app's own
 * storage.
 */
export function WebView({ref, source, renderError, style, ...props}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const uri = 'uri' in source ? source.uri : undefined;
  const [attempt, setAttempt] = useState(1);
  const [hasFailed, setFailed] = useState(false);

  const start = useEffectEvent((url: string) => props.onLoadStart?.(url));
  useEffect(() => {
    if (!uri) return;
    let isCurrent = true;
    start(uri);
    void answers(uri).then(isThere => isCurrent && setFailed(!isThere));
    return () => {
      isCurrent = false;
    };
  }, [uri, attempt]);

  const receive = useEffectEvent(({source: sender, origin, data}: MessageEvent) => {
    const page = frame.current?.contentWindow;
    if (!page || sender !== page) return;
    if (!isNavigation(data)) return props.onMessage?.({data, url: origin});
    if (props.shouldLoad?.(data.url) ?? true) props.onPlaceChange?.(data);
  });
  useEffect(() => {
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  useImperativeHandle(ref, () => ({
    reload: () => setAttempt(attempt + 1),
    goBack: () => frame.current?.contentWindow?.postMessage('goBack', '*'),
    run() {},
    pauseVideo: () => frame.current?.contentWindow?.postMessage(PAUSE_VIDEO, '*'),
    leavePage() {},
  }));

  if (hasFailed && renderError) return renderError();
  return (
    <View style={[styles.fill, style]}>
      <iframe
        key={attempt}
        ref={frame}
        title="Web page"
        src={uri}
        srcDoc={'html' in source ? withOwnSections(source.html) : undefined}
        sandbox={'html' in source ? 'allow-popups allow-popups-to-escape-sandbox' : undefined}
        allow={props.autoplaysVideos ? 'autoplay; fullscreen' : undefined}
        onLoad={() => props.onLoadEnd?.(uri ?? '')}
        style={frameStyle}
      />
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
