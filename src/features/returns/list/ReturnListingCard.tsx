import {StyleSheet} from 'react-native';
import {type ReturnItem} from '@/kits/returns';
import {ListingCardContent, ListingsCard} from '@/ui/display';
import {fixImageUrl, getUrl, rupees} from '@/ui/format';
import {PressableColumn, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {Shadow, useTheme} from '@/ui/theme';

interface ReturnListingCardProps {
  item: ReturnItem;
  onPress: () => void;
}

/** A return in a list. */
export function ReturnListingCard({item, onPress}: ReturnListingCardProps) {
  const [{theme}] = useTheme();
  const {listing, total_value, return_type, requested_date_display} = item;
  const secondary = theme.core.secondary;
  return (
    <PressableColumn aria-label={listing?.title ?? undefined} onPress={onPress}>
      <ListingsCard style={styles.card}>
        <ListingCardContent
          imageUrl={getUrl(fixImageUrl(listing?.image_url))}
          style={styles.content}>
          <Text type={TextType.SUBHEADER}>{listing?.title}</Text>
          <Text>{listing?.sub_title}</Text>
          <Text color={secondary}>SKU: {listing?.sku_id}</Text>
          <Text color={secondary}>Requested On: {requested_date_display}</Text>
          <Row wrap="wrap" justify="space-between" style={styles.ends}>
            <Text color={secondary}>{rupees(total_value)}</Text>
            <Text color={secondary}>{return_type}</Text>
          </Row>
        </ListingCardContent>
      </ListingsCard>
    </PressableColumn>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginBottom: 8,
    paddingTop: 0,
    paddingHorizontal: 0,
    borderBottomWidth: 0,
    borderRadius: 2,
    boxShadow: `2px 1px 1px ${Shadow.CardShadow}`,
  },
  content: {paddingHorizontal: 12, marginTop: 0, paddingTop: 16},
  ends: {alignSelf: 'stretch', columnGap: 24},
});
