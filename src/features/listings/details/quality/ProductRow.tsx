/*
 * Shows a product's picture as a 40 by 40 icon beside a title of at most two lines. An empty or
 * missing address is passed on as no source.
 */
import {StyleSheet} from 'react-native';
import {ImageIcon} from '@/ui/icons';
import {Flex, Row} from '@/ui/layout';
import {Text} from '@/ui/text';

interface ProductRowProps {
  imageUrl?: string;
  title?: string | null;
}

/** Says which product is meant. */
export const ProductRow = ({imageUrl, title}: ProductRowProps) => (
  <Row spacing={8} style={styles.row}>
    <ImageIcon source={imageUrl ? {uri: imageUrl} : undefined} width={40} height={40} />
    <Flex>
      <Text numberOfLines={2}>{title}</Text>
    </Flex>
  </Row>
);

/**
 * Matches the icon's height, so rows with short titles stay equally high.
 */
const styles = StyleSheet.create({row: {minHeight: 40}});
