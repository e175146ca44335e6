import {Fragment} from 'react';
import {StyleSheet} from 'react-native';
import {DottedDivider} from '@/ui/display';
import {Column, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type Fact} from '../records/smartOrder';

/** Facts side by side at the foot of a card. */
export const OrderPanels = ({panels}: {panels: Fact[]}) => (
  <>
    <DottedDivider style={styles.above} />
    <Row align="stretch">
      {panels.map(({title, value}, index) => (
        <Fragment key={title}>
          {index > 0 && <DottedDivider orientation="vertical" />}
          <Column spacing={4} style={styles.panel}>
            <Text type={TextType.CAPTION}>{title}</Text>
            <Text color={OvColors.Black} fontWeight="500">
              {value}
            </Text>
          </Column>
        </Fragment>
      ))}
    </Row>
  </>
);

const styles = StyleSheet.create({
  above: {marginVertical: 8},
  panel: {flex: 1, paddingHorizontal: 8},
});
