import {CommonActions, useNavigation, usePreventRemove} from '@react-navigation/native';
import {useRef} from 'react';
import {type PageMessage, type WebViewHandle} from '@/platform/WebView';
import {type MpPaymentScreens, type ScreenProps} from '@/routes';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {urlParser} from '@/runtime/links';
import {useLoadOnce} from '@/runtime/net';
import {isRecord, type JsonRecord, parseJson} from '@/runtime/util';
import {useAppNavigator} from '@/shell/navigation';
import {BaseWebView, RenderError} from '@/shell/webview';
import {confirm} from '@/ui/overlays';
import {Page} from '@/ui/page';
import {fetchMPPSConfig, getPaymentAddress} from './requests';

type PaymentProps = ScreenProps<MpPaymentScreens['MpPaymentWeb']>;

/** The marketplace's payment page. What it says at its end leads the seller on. */
function MpPaymentWeb({route}: PaymentProps) {
  const {clientRefId, navigateBackUrl, onAction, fetchErrorText} = route.params ?? {};
  const navigation = useNavigation();
  const [, {goToDashboard}] = useAppNavigator();
  const config = useLoadOnce(fetchMPPSConfig);
  const webview = useRef<WebViewHandle>(null);
  const hasEnded = useRef(false);
  const address = getPaymentAddress(config.data, clientRefId);

  // An iPhone's swipe is a step back like the phone's button. The end of a session is none.
  usePreventRemove(!!address, async ({data: {action}}) => {
    const isStepBack = action.type === 'GO_BACK' || action.type === 'POP';
    if (isStepBack && !hasEnded.current && !(await confirmLeaving())) return;
    navigation.dispatch(action);
  });

  const leave = () => {
    hasEnded.current = true;
    if (navigation.canGoBack()) navigation.goBack();
    else goToDashboard();
  };
  const follow = ({data, url = ''}: PageMessage) => {
    // The bank's pages can post messages, too.
    const isOwn = urlParser.parse(url).origin === urlParser.parse(address ?? '').origin;
    const message = isOwn ? parseJson(data, undefined) : undefined;
    if (message === undefined || hasEnded.current) return;
    hasEnded.current = true;
    // The page knows of nothing that the seller could go on to.
    if (!message) return goToDashboard();
    const result = tellsEnd(message) ? message : undefined;
    if (navigateBackUrl) {
      return navigation.dispatch(CommonActions.navigate(navigateBackUrl, result, {pop: true}));
    }
    leave();
    if (result) onAction?.(result);
  };

  const wayOut = {
    failedActionText: fetchErrorText ?? 'Something went wrong',
    onFailedAction: leave,
  };
  return (
    <Page enableKeyboardAvoidView={false} statusBarStyle={{barStyle: 'dark-content'}}>
      <Page.Body loading={config.loading}>
        {address ? (
          <BaseWebView
            cacheEnabled={false}
            webviewRef={webview}
            source={{uri: address}}
            applicationName="; SD_WEBVIEW"
            onMessage={follow}
            renderError={() => (
              <RenderError {...wayOut} onRetry={() => webview.current?.reload()} />
            )}
          />
        ) : (
          <RenderError {...wayOut} onRetry={() => void config.reload()} />
        )}
      </Page.Body>
    </Page>
  );
}

/** Whether it says how the payment ended. */
const tellsEnd = (message: unknown): message is JsonRecord =>
  isRecord(message) && Object.keys(message.data ?? {}).length > 0;

const confirmLeaving = () =>
  confirm({title: 'Hold on!', message: 'Are you sure you want to go back?', confirm: 'YES'});

export default withScreenTracking(
  // The next payment begins afresh.
  (props: PaymentProps) => <MpPaymentWeb key={props.route.params?.clientRefId} {...props} />,
  registerPage('MpPayment', 'MpPaymentWeb'),
);
