import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';
import {Photo} from '@/ui/display';
import {Column, Flex, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type Offer, type ValueToBuyer as Value} from './requests.types';
import {useOfferLabel} from './useOfferLabel';
import {getValueToBuyer} from './valueToBuyer';

const offerTypes: Record<string, string> = {
  BASKET_DISCOUNT: 'Basket Discount',
  LISTING_DISCOUNT: 'Listing Discount',
  SHIPPING_DISCOUNT: 'Shipping Discount',
  COMBO_DISCOUNT: 'Combo Discount',
  FINAL_PRICE_DISCOUNT: 'Flat Price Offer',
  MRP_LISTING_DISCOUNT: 'MRP Discount',
  AP_LISTING_DISCOUNT: 'Benchmark Price Discount',
  AP_SNAPSHOT_LISTING_DISCOUNT: 'Benchmark Price Discount',
  PREBOOK_LISTING_DISCOUNT: 'Pre-Book Discount',
  RECOMMENDED_PRICE_OFFER_DISCOUNT: 'Final Price Offer Discount',
};

interface OfferContentProps {
  offer: Offer;
  /** Made from a template of the marketplace's. */
  isTemplated?: boolean;
}

/** What an offer is, and what it gives to buyers. */
export function OfferContent({offer, isTemplated = false}: OfferContentProps) {
  const {offerId, sellerOfferTitle, discountType, promotionLabel, valueToBuyer} = offer;
  const picture = useOfferLabel(promotionLabel)?.detailsImageUrl;
  return (
    <Row align="flex-start" spacing={12}>
      <Flex>
        <Text type={TextType.SUBTITLE} fontWeight="bold">
          {sellerOfferTitle}
        </Text>
        {discountType ? <Text>{offerTypes[discountType] ?? 'Offer Discount'}</Text> : null}
        <Text type={TextType.CAPTION} color={OvColors.BlackLight}>
          {`Offer ID: ${isTemplated ? '(tmp) ' : ''}${offerId}`}
        </Text>
        {valueToBuyer && <ValueToBuyer value={valueToBuyer} />}
      </Flex>
      {picture ? <Photo source={{uri: picture}} style={styles.picture} /> : null}
    </Row>
  );
}

const Separator = () => <View style={styles.separator} />;

const ValueToBuyer = ({value}: {value: Value}) => (
  <Row justify="flex-start" align="stretch" wrap="wrap" style={styles.value}>
    {value.tiers?.map((tier, index) => {
      const {giveAwayText, discountLabel, hurdleText} = getValueToBuyer(value, tier);
      return (
        <Fragment key={index}>
          {index > 0 && <Separator />}
          <Column>
            <Text fontWeight="bold" color={OvColors.Meadow}>
              {`${giveAwayText} ${discountLabel}`}
            </Text>
            {hurdleText ? <Text type={TextType.CAPTION}>{hurdleText}</Text> : null}
          </Column>
        </Fragment>
      );
    })}
  </Row>
);

const styles = StyleSheet.create({
  picture: {width: 60, height: 60, borderRadius: 8},
  value: {marginTop: 8},
  separator: {width: 1, marginHorizontal: 12, backgroundColor: OvColors.Gray2},
});
