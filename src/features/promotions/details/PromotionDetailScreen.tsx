import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {type PromotionsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useGQLQuery} from '@/runtime/graphql';
import {openURL} from '@/runtime/links';
import {Button} from '@/ui/buttons';
import {Column, useDimensions} from '@/ui/layout';
import {ModalDrawer} from '@/ui/overlays';
import {NavbarLayoutWrapper, Page, useWayBack} from '@/ui/page';
import {OvColors} from '@/ui/theme';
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
  const [{data, loading}, {fetch}] = useGQLQuery(PROMOTIONDETAILS_QUERY, {
    variables: {offerPgId: offerId},
    fetchPolicy: 'network-only',
  });
  const offer = data?.promotions_getPromotionsDetailsV2;
  const step = useNextStep(offer);
  const [{safeAreaInsets}] = useDimensions();
  const [open, setOpen] = useState<'terms' | 'notice'>();
  const close = () => setOpen(undefined);
  const wayBack = useWayBack();
  const goBack = () => (deepLinkUrl ? openURL(deepLinkUrl) : wayBack());
  const {busy, optOut} = useOptOut(() => tracker.target(targets.OPT_OUT).click());

  const leaveOffer = async () => {
    if (await optOut(offerId)) goBack();
  };

  return (
    <Page>
      <NavbarLayoutWrapper title="Promotion Details" onBackPress={goBack} />
      <Page.Body loading={loading && !offer} error={!offer} onRetry={() => fetch()}>
        {offer && (
          <OfferView
            offer={offer}
            openTerms={() => {
              tracker.target(targets.TERMS).click();
              setOpen('terms');
            }}
          />
        )}
      </Page.Body>
      {step && (
        <Page.Footer style={[styles.foot, {paddingBottom: 8 + safeAreaInsets.bottom}]}>
          <ParticipationButton
            step={step}
            count={offer?.listingCount}
            busy={busy}
            onPress={step === 'optOut' ? leaveOffer : () => setOpen('notice')}
          />
        </Page.Footer>
      )}
      <TermsModal offerId={offerId} visible={open === 'terms'} onDismiss={close} />
      <ModalDrawer
        isActive={open === 'notice'}
        closeDrawer={close}
        DrawerComponent={
          <Column spacing={16} style={styles.notice}>
            <OptInNotice />
            <Button variant="outline" onPress={close}>
              Close
            </Button>
          </Column>
        }
      />
    </Page>
  );
}

type Props = ScreenProps<PromotionsScreens['PromotionDetail']>;

export const PromotionDetailScreen = withScreenTracking(function PromotionDetailScreen({
  route,
}: Props) {
  const {offerId = '', deepLinkUrl} = route.params ?? {};
  return <Details key={offerId} offerId={offerId} deepLinkUrl={deepLinkUrl} />;
}, tracker);

const styles = StyleSheet.create({
  foot: {paddingTop: 8, backgroundColor: OvColors.White},
  notice: {paddingHorizontal: 16, paddingBottom: 16},
});
