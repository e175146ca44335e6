import {StyleSheet} from 'react-native';
import {useGQLQuery} from '@/runtime/graphql';
import {Button} from '@/ui/buttons';
import {Failure, Loader} from '@/ui/display';
import {counted} from '@/ui/format';
import {Column, Row} from '@/ui/layout';
import {OverlayTitle} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';
import {OptInNotice} from '../shared/OptInNotice';
import {nextStep} from '../shared/participation';
import {PROMOTIONDETAILSLISTINGS_QUERY} from '../shared/requests';
import {useOptOut} from '../shared/useOptOut';

interface ParticipationDrawerProps {
  offerId: string;
  close: () => void;
}

/** What joining or leaving an offer means, and the way to do it. */
export function ParticipationDrawer({offerId, close}: ParticipationDrawerProps) {
  const [{data, loading, error}, {fetch}] = useGQLQuery(PROMOTIONDETAILSLISTINGS_QUERY, {
    variables: {offerPgId: offerId},
    fetchPolicy: 'network-only',
  });
  const {busy, optOut} = useOptOut();
  const offer = data?.promotions_getPromotionsDetailsV2;
  const count = offer?.listingCount;
  const listings = count == null ? 'your listings' : counted(count, 'listing');
  const canLeave = offer && nextStep(offer, false) === 'optOut';

  const leave = async () => {
    if (await optOut(offerId)) close();
  };

  return (
    <Column spacing={16} style={styles.drawer}>
      {loading && <Loader />}
      {error && !offer && !loading && <Failure onRetry={() => fetch()} />}
      {offer?.participationStatus === 'NOT_OPTED' && <OptInNotice />}
      {offer?.participationStatus === 'OPTED_IN' && (
        <Column spacing={8}>
          <OverlayTitle type={TextType.SUBTITLE} fontWeight="bold">
            Are you Sure you want to Opt-out?
          </OverlayTitle>
          <Text>
            {`You are opting out of the offer on ${listings}, this will change your settlement ` +
              'value for the orders you receive.'}
          </Text>
        </Column>
      )}
      <Row spacing={12}>
        <Button variant="outline" onPress={close} style={styles.button}>
          Close
        </Button>
        {canLeave && (
          <Button variant="outline" loading={busy} onPress={leave} style={styles.button}>
            Yes, Opt-out
          </Button>
        )}
      </Row>
    </Column>
  );
}

const styles = StyleSheet.create({
  drawer: {paddingHorizontal: 16, paddingBottom: 16},
  button: {minHeight: 44, justifyContent: 'center'},
});
