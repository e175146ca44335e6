/*
 * Shows a product's photo beside its title, which is cut after two lines. Both may be missing:
 * without an address Photo gets no source at all, rather than one with an empty uri.
 */
import {StyleSheet} from 'react-native';
import {Photo} from '@/ui/display';
import {Flex, Row} from '@/ui/layout';
import {Text} from '@/ui/text';

interface ProductLabelProps {
  imageUrl?: string;
  title?: string | null;
}

/** Says which product is meant. */
export const ProductLabel = ({imageUrl, title}: ProductLabelProps) => (
  <Row spacing={8} style={styles.row}>
    <Photo
      source={imageUrl ? {uri: imageUrl} : undefined}
      resizeMode="contain"
      style={styles.picture}
    />
    <Flex>
      <Text numberOfLines={2}>{title}</Text>
    </Flex>
  </Row>
);

/**
 * The row is at least as high as the picture, so a short or missing title doesn't shrink it.
 */
const styles = StyleSheet.create({picture: {width: 40, height: 40}, row: {minHeight: 40}});
