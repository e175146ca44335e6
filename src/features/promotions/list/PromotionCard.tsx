import {StyleSheet} from 'react-native';
import {Button} from '@/ui/buttons';
import {CardLayout, TextLoader} from '@/ui/display';
import {cardStyles, Column, Row, TouchArea} from '@/ui/layout';
import {DateCard} from '../shared/DateCard';
import {OfferContent} from '../shared/OfferContent';
import {OfferStatusBadge} from '../shared/OfferStatusBadge';
import {ParticipationButton, useNextStep} from '../shared/ParticipationButton';
import {type Offer} from '../shared/requests.types';

interface PromotionCardProps {
  offer: Offer;
  /** A touch anywhere on the card, besides its buttons. */
  onPress: () => void;
  openDetails: () => void;
  /** Joining or leaving the offer. */
  participate: () => void;
}

export function PromotionCard({offer, onPress, openDetails, participate}: PromotionCardProps) {
  const step = useNextStep(offer);
  return (
    <TouchArea onPress={onPress}>
      <CardLayout style={styles.card}>
        <OfferStatusBadge status={offer.offerStatus} />
        <OfferContent offer={offer} />
        <DateCard startDate={offer.startDate} endDate={offer.endDate} />
        <Row wrap="wrap" spacing={8}>
          <Button onPress={openDetails} style={styles.details}>
            Offer Details
          </Button>
          {/* Offers are joined on a computer only: here the details are the way on. */}
          {step && (
            <Row style={styles.step}>
              <ParticipationButton step={step} onPress={participate} />
            </Row>
          )}
        </Row>
      </CardLayout>
    </TouchArea>
  );
}

export const PromotionCardLoader = () => (
  <CardLayout style={styles.card}>
    <Column spacing={8} aria-busy>
      <TextLoader />
      {['type', 'value', 'dates'].map(line => (
        <TextLoader key={line} chars={50} style={styles.line} />
      ))}
    </Column>
  </CardLayout>
);

const styles = StyleSheet.create({
  card: {...cardStyles.cardShadow, gap: 12, marginHorizontal: 12},
  details: {minHeight: 44, justifyContent: 'center'},
  step: {flexGrow: 1, flexBasis: '50%'},
  line: {height: 25, maxWidth: '100%'},
});
