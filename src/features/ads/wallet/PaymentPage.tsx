import {useRef} from 'react';
import {type WebViewHandle} from '@/platform/WebView';
import {BaseWebView, RenderError} from '@/shell/webview';

export interface PaymentPageProps {
  url: string;
  /** Asked about every page that is opened; true for one that ends the payment. */
  endsAt: (url: string) => boolean;
}

/** The bank's page, inside the app. */
export function PaymentPage({url, endsAt}: PaymentPageProps) {
  const view = useRef<WebViewHandle>(null);
  const hasEnded = useRef(false);
  const goesOn = (address: string) => {
    if (!hasEnded.current) hasEnded.current = endsAt(address);
    return !hasEnded.current;
  };
  return (
    <BaseWebView
      webviewRef={view}
      source={{uri: url}}
      shouldLoad={goesOn}
      // Android doesn't ask for pages that a form opens.
      onPlaceChange={place => void goesOn(place.url)}
      renderError={() => <RenderError onRetry={() => view.current?.reload()} />}
    />
  );
}
