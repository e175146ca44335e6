import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {type Optional} from '@/runtime/net';
import {ListingCardContent, ListingCardText, ListingsCard} from '@/ui/display';
import {getUrl} from '@/ui/format';
import {PressableText, Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

export type ShippedProduct = Optional<{
  listing_id: string;
  title: string;
  sku_id: string;
  /** With places for the size. */
  image_url: string;
}>;

interface LineProps {
  label: string;
  value?: string | number | null;
  /** What the seller looks for, or copies. */
  strong?: boolean;
}

/** A line of the card; none without a value. */
export const Line = ({label, value, strong = false}: LineProps) =>
  value == null || value === '' ? null : (
    <ListingCardText style={styles.line}>
      {`${label}: `}
      <Text fontWeight={strong ? 'bold' : undefined}>{value}</Text>
    </ListingCardText>
  );

interface ShippedProductCardProps {
  listing: ShippedProduct | null | undefined;
  imageCaption?: ReactNode;
  /** How much room a long name has; all that it takes when not given. */
  titleLines?: number;
  /** Stands above the product's name. */
  badges?: ReactNode;
  /** Opens what the card belongs to. */
  onPress?: () => void;
  /** Without it there is no way to the listing. */
  goToListingDetail?: (listingId: string) => void;
  children?: ReactNode;
}

/** A product that is part of a shipment. */
export function ShippedProductCard({
  listing,
  imageCaption,
  titleLines,
  badges,
  onPress,
  goToListingDetail,
  children,
}: ShippedProductCardProps) {
  return (
    <ListingsCard style={styles.card}>
      <ListingCardContent imageUrl={getUrl(listing?.image_url ?? '')} imageCaption={imageCaption}>
        {badges}
        <PressableText
          type={TextType.SUBHEAD}
          color={OvColors.Black}
          numberOfLines={titleLines}
          style={styles.title}
          onPress={onPress}>
          {listing?.title}
        </PressableText>
        <Line label="SKU ID" value={listing?.sku_id} />
        {children}
        {goToListingDetail && (
          <PressableText
            color={OvColors.Blue}
            fontWeight="600"
            style={styles.viewListing}
            onPress={() => goToListingDetail(listing?.listing_id ?? '')}>
            VIEW LISTING
          </PressableText>
        )}
      </ListingCardContent>
    </ListingsCard>
  );
}

const styles = StyleSheet.create({
  card: {paddingHorizontal: 0, paddingTop: 0, borderBottomWidth: 0},
  title: {marginTop: 4, lineHeight: 24, fontWeight: 'bold'},
  line: {marginTop: 4, lineHeight: 20},
  viewListing: {paddingVertical: 8},
});
