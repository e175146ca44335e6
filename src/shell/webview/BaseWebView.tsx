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

  return (
    <WebView
      {...props}
      ref={view}
      shouldLoad={url => {
        const isDocument = isDownloadableFile(url);
        if (isDocument) void downloadFile(url, url, {}, true);
        else if (isWebPage(url)) return props.shouldLoad?.(url) ?? true;
        else openURL(url);
        return false;
      }}
      onLoadStart={url => {
        props.onLoadStart?.(url);
        timing.start(url);
      }}
      onLoadEnd={url => {
        timing.end(url);
        props.onLoadEnd?.(url);
      }}
      scriptAtStart={photoFieldsOfPhone}
      onMessage={message => {
        if (message.data === PHOTO_QUESTION) void answerPhotoQuestion(view.current);
        else props.onMessage?.(message);
      }}
      onPlaceChange={place => {
        canGoBack.current = place.canGoBack;
        props.onPlaceChange?.(place);
      }}
    />
  );
}
