import {StyleSheet, View} from 'react-native';
import {Button} from '@/ui/buttons';
import {CardLayout} from '@/ui/display';
import {counted} from '@/ui/format';
import {cardStyles} from '@/ui/layout';
import {Page} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {DateCard} from '../shared/DateCard';
import {OfferContent} from '../shared/OfferContent';
import {OfferStatusBadge} from '../shared/OfferStatusBadge';
import {useOfferLabel} from '../shared/useOfferLabel';
import {OptedOutNote} from './OptedOutNote';
import {type OfferDetails} from './requests.types';

interface OfferViewProps {
  offer: OfferDetails;
  openTerms: () => void;
}

/** One offer in full. */
export function OfferView({offer, openTerms}: OfferViewProps) {
  const label = useOfferLabel(offer.promotionLabel);
  return (
    <Page.Scroll>
      <CardLayout style={styles.card}>
        <OfferStatusBadge status={offer.offerStatus} />
        <OfferContent offer={offer} isTemplated={!!offer.templateOfferId} />
        <DateCard startDate={offer.startDate} endDate={offer.endDate} />
        <Text style={styles.listings}>{counted(offer.listingCount ?? '', 'Eligible Listing')}</Text>
      </CardLayout>
      {label && (
        <CardLayout style={styles.card}>
          <View>
            <Text type={TextType.SUBTITLE} fontWeight="bold">
              {label.primaryText}
            </Text>
            <Text>{label.secondaryText}</Text>
            <Text>{label.tertiaryText}</Text>
          </View>
        </CardLayout>
      )}
      {offer.participationStatus === 'OPTED_OUT' && <OptedOutNote {...offer} />}
      <Button variant="text" onPress={openTerms} style={styles.terms}>
        TERMS OF USE
      </Button>
    </Page.Scroll>
  );
}

const styles = StyleSheet.create({
  card: {...cardStyles.cardShadow, gap: 12},
  listings: {padding: 8, borderRadius: 4, backgroundColor: OvColors.GrayLight},
  terms: {alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center'},
});
