import {StyleSheet} from 'react-native';
import {openURL} from '@/runtime/links';
import {Photo} from '@/ui/display';
import {getUrl} from '@/ui/format';
import {Column, PressableRow} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type Review} from './requests';

/** What one buyer wrote about a product. */
export function ReviewCard({review}: {review: Review}) {
  const picture = getUrl(review.image_url);
  const link = review.action_link;
  return (
    <PressableRow
      align="flex-start"
      onPress={link ? () => openURL(link) : undefined}
      style={styles.card}>
      {picture ? <Photo source={{uri: picture}} style={styles.picture} /> : null}
      <Column flex={1}>
        <Text type={TextType.SUBHEAD} color={OvColors.Blue} style={styles.product}>
          {review.title}
        </Text>
        <Text type={TextType.CAPTION} color={OvColors.BlackLight}>
          {review.sub_title}
        </Text>
        <Text type={TextType.SUBHEAD} style={styles.title}>
          {review.primary_callout}
        </Text>
        {review.secondary_callout ? (
          <Text type={TextType.SUBHEAD} color={OvColors.BlackLight}>
            {review.secondary_callout}
          </Text>
        ) : null}
      </Column>
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  card: {paddingRight: 16, paddingBottom: 16, backgroundColor: OvColors.White},
  picture: {width: 48, height: 48, margin: 16},
  product: {marginTop: 12},
  title: {marginBottom: 4},
});
