import {useEffect, useRef, useState} from 'react';
import {isWebPage} from '@/platform/webPage';
import {WebView, type WebViewHandle, type WebViewProps} from '@/platform/WebView';
import {downloadFile, isDownloadableFile} from '@/runtime/files';
import {openURL} from '@/runtime/links';
import {useBackHandler} from '@/ui/page';
import {loadTiming} from './loadTiming';
import {answerPhotoQuestion, PHOTO_QUESTION, photoFieldsOfPhone} from './photoFields';

export interface BaseWebViewProps extends Omit<WebViewProps, 'ref'> {
  /** For screens that step back inside the page from their own button. */
  webviewRef?: React.RefObject<WebViewHandle | null>;
}

/** Pages come from outside: what one of them upsets must not end the app. */
function safely<Args extends unknown[], Result>(
  handler: ((...args: Args) => Result) | undefined,
  ...args: Args
): Result | undefined {
  try {
    return handler?.(...args);
  } catch {
    return undefined;
  }
}

/**
 * Every web page of the app: its loads are timed, its documents saved, its links to the app and to
 * others opened, and "back" stays inside it.
 */
export function BaseWebView({webviewRef, ...props}: BaseWebViewProps) {
  const ownRef = useRef<WebViewHandle>(null);
  const view = webviewRef ?? ownRef;
  const canGoBack = useRef(false);
  const [timing] = useState(loadTiming);

  useEffect(() => timing.cancel, [timing]);
  useBackHandler(() => {
    if (!canGoBack.current) return false;
    view.current?.goBack();
  });

  const shouldLoad = (url: string): boolean => {
    const isDocument = isDownloadableFile(url);
    if (isDocument) void downloadFile(url, url, {}, true);
    else if (isWebPage(url)) return props.shouldLoad?.(url) ?? true;
    else openURL(url);
    return false;
  };

  return (
    <WebView
      {...props}
      ref={view}
      shouldLoad={url => safely(shouldLoad, url) ?? true}
      onLoadStart={url => {
        safely(props.onLoadStart, url);
        safely(timing.start, url);
      }}
      onLoadEnd={url => {
        safely(timing.end, url);
        safely(props.onLoadEnd, url);
      }}
      scriptAtStart={photoFieldsOfPhone}
      onMessage={message => {
        if (message.data === PHOTO_QUESTION) void answerPhotoQuestion(view.current);
        else safely(props.onMessage, message);
      }}
      onPlaceChange={place => {
        canGoBack.current = place.canGoBack;
        safely(props.onPlaceChange, place);
      }}
    />
  );
}
