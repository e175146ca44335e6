import {useRef} from 'react';
import {type WebViewHandle} from '@/platform/WebView';
import {openURL} from '@/runtime/links';
import {type JsonRecord} from '@/runtime/util';
import {BaseWebView, type BaseWebViewProps} from './BaseWebView';
import {isOnDashboard} from './pageHost';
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
  onMessage,
  failedActionText,
  onFailedAction,
  ...page
}: WebViewScreenBaseProps) {
  const ownRef = useRef<WebViewHandle>(null);
  const view = webviewRef ?? ownRef;
  return (
    <BaseWebView
      {...page}
      webviewRef={view}
      source={{uri: address}}
      applicationName="; SD_WEBVIEW"
      shouldLoad={target => {
        if (isOnDashboard(target, domain)) return true;
        openURL(target);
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
