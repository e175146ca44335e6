import {useRef} from 'react';
import {isWebPage} from '@/platform/webPage';
import {type PagePlace, type WebViewHandle} from '@/platform/WebView';
import {openURL} from '@/runtime/links';
import {type JsonRecord} from '@/runtime/util';
import {BaseWebView, type BaseWebViewProps} from './BaseWebView';
import {isOnDashboard, onlyOnDashboard} from './pageHost';
import {parsePageMessage} from './pageMessages';
import {RenderError, type RenderErrorProps} from './RenderError';

export interface WebViewScreenBaseProps
  extends
    Omit<BaseWebViewProps, 'source' | 'shouldLoad' | 'onMessage' | 'renderError'>,
    Pick<RenderErrorProps, 'failedActionText' | 'onFailedAction'> {
  address: string;
  /** Whose pages count as the dashboard's; the configured one when not given. */
  domain?: string;
  /** Told what the dashboard's own pages post. */
  onMessage: (message: JsonRecord) => void;
}

/** A page of the web dashboard. It leaves the dashboard for no other page: those open outside. */
export function WebViewScreenBase({
  address,
  domain,
  webviewRef,
  injectedJavaScript,
  onPlaceChange,
  onMessage,
  failedActionText,
  onFailedAction,
  ...page
}: WebViewScreenBaseProps) {
  const ownRef = useRef<WebViewHandle>(null);
  const view = webviewRef ?? ownRef;
  const openedOutside = useRef('');
  const isLeaving = useRef(false);

  const openOutside = (target: string) => {
    openedOutside.current = target;
    openURL(target);
  };

  /** A page of another site may be there before the app has refused it; phones tell of it twice. */
  const keepToDashboard = (place: PagePlace) => {
    const isForeign = isWebPage(place.url) && !isOnDashboard(place.url, domain);
    if (isForeign && !isLeaving.current) view.current?.leavePage();
    if (isForeign && place.url !== openedOutside.current) openOutside(place.url);
    isLeaving.current = isForeign;
    if (isForeign) return;
    openedOutside.current = '';
    onPlaceChange?.(place);
  };

  return (
    <BaseWebView
      {...page}
      webviewRef={view}
      source={{uri: address}}
      applicationName="; SD_WEBVIEW"
      injectedJavaScript={injectedJavaScript && onlyOnDashboard(injectedJavaScript, domain)}
      onPlaceChange={keepToDashboard}
      shouldLoad={target => {
        if (isOnDashboard(target, domain)) return true;
        openOutside(target);
        return false;
      }}
      onMessage={posted => {
        const message = parsePageMessage(posted, domain);
        if (message) onMessage(message);
      }}
      renderError={() => (
        <RenderError
          failedActionText={failedActionText}
          onFailedAction={onFailedAction}
          onRetry={() => view.current?.reload()}
        />
      )}
    />
  );
}
