import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Photo, ThinDivider} from '@/ui/display';
import {fixImageUrl} from '@/ui/format';
import {Flex, Row, Touchable} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvTextColor} from '@/ui/theme';
import {type ProductInfo} from '../shared/records';

interface QuestionRowProps {
  product?: ProductInfo | null;
  /** What is asked, or how much. */
  children: ReactNode;
  /** Stands beside the product's name. */
  star?: ReactNode;
  onPress: () => void;
}

/** A product that somebody asks about. */
export const QuestionRow = ({product, children, star, onPress}: QuestionRowProps) => (
  <Row align="flex-start" style={styles.row}>
    <Touchable onPress={onPress} style={styles.question}>
      {product && (
        <Photo
          source={{uri: fixImageUrl(product.image ?? '')}}
          resizeMode="contain"
          style={styles.picture}
        />
      )}
      <Flex style={styles.words}>
        <Text type={TextType.CAPTION} color={OvTextColor.BlackSolid} numberOfLines={1}>
          {product?.title}
        </Text>
        {children}
      </Flex>
    </Touchable>
    {star}
  </Row>
);

export const RowDivider = () => <ThinDivider style={styles.divider} />;

const styles = StyleSheet.create({
  picture: {width: 60, height: 60},
  row: {paddingVertical: 8, paddingHorizontal: 12},
  question: {flex: 1, flexDirection: 'row', gap: 8},
  words: {gap: 4, paddingLeft: 8},
  divider: {opacity: 1, marginHorizontal: 12},
});
