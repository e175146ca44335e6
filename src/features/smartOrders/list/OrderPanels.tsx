import {StyleSheet, View} from 'react-native';
import {DottedDivider} from '@/ui/display';
import {Column, Row, SideBySide} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type Fact} from '../records/smartOrder';

/** Facts side by side at the foot of a card. */
export const OrderPanels = ({panels}: {panels: Fact[]}) => (
  <>
    <DottedDivider style={styles.above} />
    <View style={styles.panels}>
      <SideBySide room={100} style={styles.lines}>
        {panels.map(({title, value}) => (
          <Row key={title} align="stretch" style={styles.panel}>
            <DottedDivider orientation="vertical" />
            <Column spacing={4} style={styles.fact}>
              <Text type={TextType.CAPTION}>{title}</Text>
              <Text color={OvColors.Black} fontWeight="500">
                {value}
              </Text>
            </Column>
          </Row>
        ))}
      </SideBySide>
    </View>
  </>
);

const styles = StyleSheet.create({
  above: {marginVertical: 8},
  // The divider before the first panel of a line is moved out of sight.
  panels: {overflow: 'hidden'},
  lines: {marginLeft: -2, rowGap: 8},
  panel: {flexGrow: 1},
  fact: {flex: 1, paddingHorizontal: 8},
});
