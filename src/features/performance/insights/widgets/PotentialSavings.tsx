/*
 * Draws a widget's two callouts as a card, one above the other, with a picture beside them if
 * there is one.
 */
import {Image, StyleSheet} from 'react-native';
import {Column, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {card} from '../../shared/card';
import {type InsightWidget} from '../requests';

/** What the seller could save. */
export function PotentialSavings({widget}: {widget: InsightWidget}) {
  // Beside a picture the text is justified; alone on the card it is centred. An empty address
  // counts as no picture.
  const textAlign = widget.image_url ? 'justify' : 'center';
  return (
    <Row spacing={16} style={[card, styles.card]}>
      {widget.image_url ? <Image source={{uri: widget.image_url}} style={styles.picture} /> : null}
      <Column flex={1}>
        <Text type={TextType.SUBTITLE} style={{textAlign}}>
          {widget.primary_callout}
        </Text>
        <Text color={OvColors.BlackLight} style={{textAlign}}>
          {widget.secondary_callout}
        </Text>
      </Column>
    </Row>
  );
}

const styles = StyleSheet.create({card: {padding: 16}, picture: {width: 48, height: 48}});
