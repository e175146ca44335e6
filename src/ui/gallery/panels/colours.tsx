/*
 * Draws the palette, the text types and the font weights. The first two are read from the theme,
 * so an entry added there appears here without a change; the weights are listed by hand.
 */
import {StyleSheet, View} from 'react-native';
import {Row} from '../../layout/Row';
import {Text} from '../../text/Text';
import {TextType} from '../../text/textTypes';
import {orvantaPalette} from '../../theme/palette';
import {Sample} from '../Sample';

/**
 * A numeric enum also maps its numbers back to names, so Object.values gives both. Keeping the
 * numbers leaves each type once.
 */
const types = Object.values(TextType).filter(type => typeof type === 'number');
const weights = ['100', '200', '300', '400', '500', '600', '700', '800', '900'] as const;

export const ColoursPanel = () => (
  <>
    <Sample title="Palette" inRow>
      {Object.entries(orvantaPalette).map(([name, colour]) => (
        <Row key={name} spacing={8} style={styles.entry}>
          <View style={[styles.swatch, {backgroundColor: colour}]} />
          <Text type={TextType.CAPTION_SMALL}>{name}</Text>
        </Row>
      ))}
    </Sample>
    <Sample title="Text types">
      {types.map(type => (
        <Text key={type} type={type}>
          {TextType[type]}: orders worth ₹1,24,500
        </Text>
      ))}
    </Sample>
    <Sample title="Weights">
      {weights.map(weight => (
        <Text key={weight} type={TextType.TITLE} fontWeight={weight}>
          {weight} Ship 24 orders today
        </Text>
      ))}
    </Sample>
  </>
);

/**
 * The border keeps a white swatch visible on the white sample.
 */
const styles = StyleSheet.create({
  entry: {width: 176},
  swatch: {
    width: 32,
    height: 32,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: orvantaPalette.GREY_DARK,
  },
});
