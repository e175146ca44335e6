import {getOvLinkfromOSN} from '@/kits/listings';
import {
  type PriceDecision,
  PriceRecoCard,
  priceRecoPageTracker,
  PriceRecoTrackingProvider,
  RecoIgnore,
  useRecoListTracker,
  type ValueTagConfig,
} from '@/kits/recommendations';
import {type PriceRecommendationsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {openURL} from '@/runtime/links';
import {useDCSConfig} from '@/runtime/remote';
import {BackToList, useAppNavigator, useClose} from '@/shell/navigation';
import {DottedDivider, PictureLink} from '@/ui/display';
import {RemoteImages} from '@/ui/format';
import {Column} from '@/ui/layout';
import {ask} from '@/ui/overlays';
import {Page, TitledPage} from '@/ui/page';
import {OvColors} from '@/ui/theme';
import {NonXDPDetails, XDPDetails} from './PriceForm';
import {targets} from './targets';

const {IGNORE, IGNORE_REASON_DRAWER} = targets;

interface RecoDetailsProps extends PriceDecision {
  valueTagConfig?: ValueTagConfig;
}

/** One recommended price: the seller takes it, or another one, or says why not. */
function RecoDetails({data, onAccept, onIgnore, valueTagConfig}: RecoDetailsProps) {
  const close = useClose();
  const track = useRecoListTracker();
  const {enableReverseAPIChanges} = useDCSConfig();
  const {insight_super_type_label, enriched_attributes, insight_attributes} = data;

  const ignore = async () => {
    track(IGNORE, 'Price Reco Details Screen', 'Ignore Button (Show Ignore Reasons)', 'CLICK');
    const reason = await ask<string>(answer => (
      <RecoIgnore id={data.entity_id} onSubmit={answer} onCancel={() => answer()} />
    ));
    const drawer = 'Price Reco Ignore Reasons Drawer';
    if (reason === undefined) {
      return track(IGNORE_REASON_DRAWER.CANCEL, drawer, 'Cancel Button', 'CLICK');
    }
    track(IGNORE_REASON_DRAWER.SUBMIT, drawer, 'Submit Button', 'CLICK', {
      'Reject Reason': reason,
      'Reject Mode': 'Single Reject',
      'Listing Id': data.entity_id,
      'Reco Price': insight_attributes?.recommended_osp,
      'Insight Data': data,
    });
    close(() => onIgnore(reason));
  };

  // Without a range for the settlement there would be nothing to accept.
  const {reco_osp_from, reco_osp_to} = insight_attributes ?? {};
  const hasRange = Number(reco_osp_from) > 0 && Number(reco_osp_to) > 0;
  const Details = enableReverseAPIChanges && hasRange ? XDPDetails : NonXDPDetails;
  return (
    <TitledPage
      title={insight_super_type_label ?? 'Price Recommendation'}
      style={{backgroundColor: OvColors.White}}>
      <Page.Scroll contentContainerStyle={{padding: 0}}>
        <PriceRecoCard
          summary
          showFullTitle
          data={data}
          valueTagConfig={valueTagConfig}
          pageTracker={priceRecoPageTracker}
        />
        <Column spacing={12} style={{padding: 12}}>
          <PictureLink
            picture={RemoteImages.ORVANTA_STORE}
            text="SEE ON ORVANTA"
            onPress={() => {
              const {product_id, listing_id} = enriched_attributes ?? {};
              const link = getOvLinkfromOSN(product_id, listing_id ?? undefined);
              if (link) openURL(link);
            }}
          />
          <DottedDivider />
          <Details
            recoData={data}
            onAccept={price => close(() => onAccept(price))}
            onReject={() => void ignore()}
          />
        </Column>
      </Page.Scroll>
    </TitledPage>
  );
}

type Props = ScreenProps<PriceRecommendationsScreens['RecoDetails']>;

function Details({route: {name, params}}: Props) {
  const [, {goToGrowth, goToPriceRecommendations}] = useAppNavigator();
  const {data, onAccept, onIgnore, valueTagConfig} = params ?? {};
  if (data && onAccept && onIgnore) {
    // Another recommendation can be opened over it.
    return <RecoDetails key={data.id} {...{data, onAccept, onIgnore, valueTagConfig}} />;
  }
  const openList = () =>
    name === 'PriceRecoDetails'
      ? goToGrowth({screen: 'Zentiq'})
      : goToPriceRecommendations({screen: 'RecoList'});
  return <BackToList openList={openList} />;
}

function RecoDetailsScreen(props: Props) {
  const {name, params} = props.route;
  const firstMeta = {
    ...(name === 'PriceRecoDetails' && {'App Name': 'Growth'}),
    'App Screen': 'Reco Details Screen',
  };
  return (
    <PriceRecoTrackingProvider initTrackingMeta={params?.initTrackingMeta ?? firstMeta}>
      <Details {...props} />
    </PriceRecoTrackingProvider>
  );
}

export default withScreenTracking(RecoDetailsScreen, priceRecoPageTracker);
