/*
 * Draws a menu sign out of three plain bars, with no vector drawing.
 */
import {StyleSheet} from 'react-native';
import {Column, Row} from '../layout/Row';
import {OvColors} from '../theme/colours';

export const HamburgerIcon = () => (
  <Column justify="space-evenly" style={styles.box}>
    <Row style={styles.bar} />
    <Row style={styles.bar} />
    <Row style={styles.bar} />
  </Column>
);

/**
 * The padding leaves 20 by 18. Three bars of 2 leave 12 free, which `space-evenly` shares out as
 * four gaps of 3.
 */
const styles = StyleSheet.create({
  box: {width: 36, height: 42, paddingVertical: 12, paddingHorizontal: 8},
  bar: {width: '100%', height: 2, backgroundColor: OvColors.White},
});
