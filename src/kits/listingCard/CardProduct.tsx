import {StyleSheet} from 'react-native';
import {type ListingRecord} from '@/kits/listings';
import {ListingCardContent, ListingCardText, StatusBadge} from '@/ui/display';
import {capitalizeSnakeCase} from '@/ui/format';
import {Star} from '@/ui/icons';
import {type PressProps, Row} from '@/ui/layout';
import {PressableText, Text, type TextProps, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {QualityBadge} from './badges';

function Rating({averageRating, reviews}: Pick<ListingRecord, 'averageRating' | 'reviews'>) {
  return (
    <>
      {averageRating && averageRating !== 'null' ? (
        <StatusBadge style={styles.rating}>
          <Row justify="space-between">
            <StatusBadge.Text>{averageRating.slice(0, 3)}</StatusBadge.Text>
            <Star size={14} color={OvColors.Black} />
          </Row>
        </StatusBadge>
      ) : null}
      {reviews ? <Text color={OvColors.Black}>{`(${reviews})`}</Text> : null}
    </>
  );
}

interface CardProductProps extends PressProps {
  data: ListingRecord;
  imageUrl?: string;
  /** What the product's name is to a screen reader when it can be pressed. */
  spokenAs?: Pick<TextProps, 'role' | 'aria-checked'>;
}

/** What the listing sells. */
export function CardProduct({data, imageUrl, spokenAs, ...press}: CardProductProps) {
  const {title, brand, vertical, skuId, osn, lqsGrade, averageRating, reviews} = data;
  // A press that is held belongs to the card: the phone must not mark the text under it.
  const selectable = !press.onPress;
  const line = (text: string, color?: string) => (
    <ListingCardText selectable={selectable} color={color}>
      {text}
    </ListingCardText>
  );
  return (
    <ListingCardContent
      imageUrl={imageUrl}
      imageCaption={<Rating averageRating={averageRating} reviews={reviews} />}>
      <PressableText
        {...spokenAs}
        {...press}
        selectable={selectable}
        type={TextType.SUBHEAD}
        color={OvColors.Black}
        numberOfLines={2}>
        {title}
      </PressableText>
      {brand ? line(brand, OvColors.Black) : null}
      {line(capitalizeSnakeCase(vertical), OvColors.Black)}
      {skuId ? line(`SKU ID:${skuId}`) : null}
      {osn ? line(`OSN :${osn}`) : null}
      {lqsGrade ? (
        <Row wrap="wrap" spacing={4} style={styles.quality}>
          <Text>Quality :</Text>
          <QualityBadge grade={lqsGrade} />
        </Row>
      ) : null}
    </ListingCardContent>
  );
}

const styles = StyleSheet.create({
  rating: {marginTop: 8, backgroundColor: OvColors.White},
  quality: {marginTop: 4},
});
