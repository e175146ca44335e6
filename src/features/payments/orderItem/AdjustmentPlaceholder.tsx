/*
 * Draws a fixed notice about the changed settlement calculation, with a button that opens an
 * article at the address held in envConfig. It takes no props, as BreakupSections decides whether
 * it appears.
 */
import {StyleSheet} from 'react-native';
import {envConfig} from '@/runtime/config';
import {openURL} from '@/runtime/links';
import {SimpleButton} from '@/ui/buttons';
import {InfoIcon} from '@/ui/icons';
import {Column, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

/** Why this payment is worked out in another way than earlier ones. */
export const AdjustmentPlaceholder = () => (
  <Column style={styles.note}>
    <Row spacing={8}>
      <InfoIcon size={28} color={OvColors.Blue} />
      <Text type={TextType.CAPTION} style={styles.text}>
        We have updated the settlement calculation. Your effective settlement value remains same.
      </Text>
    </Row>
    <SimpleButton
      title="Know More"
      secondary
      style={styles.button}
      onPress={() => openURL(envConfig.SETTLEMENT_ARTICLE)}
    />
  </Column>
);

/**
 * The text takes the width left beside the icon, so the long sentence wraps there instead of
 * running past the edge.
 */
const styles = StyleSheet.create({
  note: {margin: 12, padding: 12, borderRadius: 12, backgroundColor: OvColors.BlueExtraLight},
  text: {flex: 1},
  button: {alignSelf: 'flex-end'},
});
