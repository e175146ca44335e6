import {CommonActions, useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';
import {type PagePlace, type WebViewHandle} from '@/platform/WebView';
import {homeRoute, openURL} from '@/runtime/links';
import {useAction, useLoadOnce} from '@/runtime/net';
import {useDCSConfig} from '@/runtime/remote';
import {renewAll} from '@/runtime/renewal';
import {keepDashboardPage, openDashboardSession, useUserService} from '@/runtime/session';
import {Loader} from '@/ui/display';
import {Center} from '@/ui/layout';
import {type BaseWebViewProps} from './BaseWebView';
import {enrichUriWithRouteParams, type RouteParams, withScheme} from './pageAddress';
import {isOnDashboard} from './pageHost';
import {obeyPage} from './pageMessages';
import {reloadLostOnboarding} from './reloadLostOnboarding';
import {RenderError, type RenderErrorProps} from './RenderError';
import {WebViewScreenBase} from './WebViewScreenBase';

interface SellerDashboardWebViewProps
  extends
    Pick<BaseWebViewProps, 'webviewRef' | 'injectedJavaScript' | 'onLoadEnd'>,
    Pick<RenderErrorProps, 'failedActionText' | 'onFailedAction'> {
  /** With `subsection` it names the page to the back-end. */
  section?: string;
  subsection?: string;
  /** Shown in place of the page that the back-end names. A link may bring it: another site's is ignored. */
  url?: string;
  /** Laid over the query of the page that the back-end names. */
  routeParams?: RouteParams;
  onRouteChange?: (place: Pick<PagePlace, 'canGoBack'>) => void;
}

/** A page of the seller web dashboard, signed in as the seller. It leaves the dashboard for no other. */
export function SellerDashboardWebView({
  section,
  subsection,
  url,
  routeParams,
  onRouteChange,
  webviewRef,
  injectedJavaScript,
  onLoadEnd,
  ...failedAction
}: SellerDashboardWebViewProps) {
  const {reloadOnboarding} = useDCSConfig();
  const session = useLoadOnce(openDashboardSession, section, subsection);
  const retry = useAction(session.reload);
  const ownRef = useRef<WebViewHandle>(null);
  const view = webviewRef ?? ownRef;
  const isInFront = useIsFocused();
  // In there the seller may have bought or changed anything.
  useEffect(() => (isInFront ? renewAll : undefined), [isInFront]);
  useEffect(keepDashboardPage, []);

  const {web_dashboard_url, web_dashboard_domain} = session.data ?? {};
  const domain = web_dashboard_domain ?? undefined;
  const ownPage = web_dashboard_url && enrichUriWithRouteParams(web_dashboard_url, routeParams);
  const wanted = url && withScheme(url);
  const address = wanted && isOnDashboard(wanted, domain) ? wanted : ownPage;
  const isForeign = Boolean(session.data && address && !isOnDashboard(address, domain));
  const navigation = useNavigation();
  const [seller] = useUserService();
  const leave = useEffectEvent(() => {
    openURL(address);
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.dispatch(CommonActions.navigate(homeRoute(seller)));
  });
  useEffect(() => {
    if (isForeign) leave();
  }, [isForeign]);

  if (session.loading || retry.busy || isForeign) {
    return (
      <Center>
        <Loader />
      </Center>
    );
  }
  if (session.error || !address) {
    return <RenderError {...failedAction} onRetry={() => void retry.run()} />;
  }
  return (
    <WebViewScreenBase
      // Another address is another visit: back does not lead into the one before.
      key={address}
      {...failedAction}
      webviewRef={view}
      address={address}
      domain={domain}
      pullToRefresh
      injectedJavaScript={injectedJavaScript}
      onLoadEnd={loaded => {
        onLoadEnd?.(loaded);
        if (reloadOnboarding) view.current?.run(reloadLostOnboarding);
      }}
      onPlaceChange={({canGoBack}) => onRouteChange?.({canGoBack})}
      onMessage={obeyPage}
    />
  );
}
