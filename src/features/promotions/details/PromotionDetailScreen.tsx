import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {type PromotionsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useGQLQuery} from '@/runtime/graphql';
import {isAppLink, openURL} from '@/runtime/links';
import {useAppNavigator} from '@/shell/navigation';
import {Button} from '@/ui/buttons';
import {Column} from '@/ui/layout';
import {ask} from '@/ui/overlays';
import {TitledPage} from '@/ui/page';
import {OptInNotice} from '../shared/OptInNotice';
import {ParticipationButton, useNextStep} from '../shared/ParticipationButton';
import {useOptOut} from '../shared/useOptOut';
import {OfferView} from './OfferView';
import {PROMOTIONDETAILS_QUERY} from './requests';
import {targets, tracker} from './targets';
import {TermsModal} from './TermsModal';

interface DetailsProps {
  offerId: string;
  /** Where the seller came from, when that was another area of the app. */
  deepLinkUrl?: string;
}

function Details({offerId, deepLinkUrl}: DetailsProps) {
  const [{data, loading, error}, {fetch}] = useGQLQuery(PROMOTIONDETAILS_QUERY, {
    variables: {offerPgId: offerId},
    fetchPolicy: 'network-only',
  });
  const offer = data?.promotions_getPromotionsDetailsV2;
  const step = useNextStep(offer);
  const [hasTermsOpen, setTermsOpen] = useState(false);
  const [{navigation}] = useAppNavigator();
  const leaveByLink = () => {
    // Else the way back from there would lead to the offer again, for ever.
    if (navigation.canGoBack()) navigation.goBack();
    openURL(deepLinkUrl);
  };
  const {busy, optOut} = useOptOut(() => tracker.target(targets.OPT_OUT).click());

  const leaveOffer = async () => {
    const isOut = await optOut(offerId);
    // The seller may be elsewhere by now.
    if (!isOut || !navigation.isFocused()) return;
    if (deepLinkUrl) leaveByLink();
    else navigation.goBack();
  };

  const tellWhereToJoin = () =>
    ask(close => (
      <Column spacing={16} style={styles.notice}>
        <OptInNotice />
        <Button variant="outline" onPress={close}>
          Close
        </Button>
      </Column>
    ));

  return (
    <TitledPage
      title="Promotion Details"
      onExit={deepLinkUrl ? leaveByLink : undefined}
      request={{loading: loading && !offer, error: error ?? !offer, data: offer, reload: fetch}}
      foot={
        step && (
          <ParticipationButton
            step={step}
            count={offer?.listingCount}
            busy={busy}
            onPress={step === 'optOut' ? leaveOffer : tellWhereToJoin}
          />
        )
      }>
      {offer && (
        <OfferView
          offer={offer}
          openTerms={() => {
            tracker.target(targets.TERMS).click();
            setTermsOpen(true);
          }}
        />
      )}
      <TermsModal offerId={offerId} visible={hasTermsOpen} onDismiss={() => setTermsOpen(false)} />
    </TitledPage>
  );
}

type Props = ScreenProps<PromotionsScreens['PromotionDetail']>;

export default withScreenTracking(function PromotionDetailScreen({route}: Props) {
  const {offerId = '', deepLinkUrl} = route.params ?? {};
  const isSafe = !!deepLinkUrl && isAppLink(deepLinkUrl);
  return <Details key={offerId} offerId={offerId} deepLinkUrl={isSafe ? deepLinkUrl : undefined} />;
}, tracker);

const styles = StyleSheet.create({
  notice: {paddingHorizontal: 16, paddingBottom: 16},
});
