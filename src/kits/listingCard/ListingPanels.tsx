import {StyleSheet, View} from 'react-native';
import {type ListingPanel} from '@/kits/listings';
import {ISSUE_STATUS, ListingCardText, StatusBadge} from '@/ui/display';
import {rupees} from '@/ui/format';
import {Flex, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface ListingPanelsProps {
  panels: ListingPanel[];
}

function Figure({panel}: {panel: ListingPanel}) {
  const {title, value, boxed, currency} = panel;
  const text = currency ? rupees(value) : (value ?? '');
  return (
    <>
      <Text>{title}</Text>
      {boxed ? (
        <StatusBadge type={ISSUE_STATUS.INFO} style={styles.box}>
          <Text color={OvColors.Black}>{text}</Text>
        </StatusBadge>
      ) : (
        <Text color={OvColors.Black} fontWeight="bold">
          {text}
        </Text>
      )}
    </>
  );
}

/** The listing's figures side by side. */
export const FigureRow = ({panels}: ListingPanelsProps) => (
  <Row align="stretch">
    {panels.map((panel, index) => (
      <Flex key={index} style={[styles.cell, index > 0 && styles.notFirst]}>
        <Figure panel={panel} />
      </Flex>
    ))}
  </Row>
);

/** What tells a variant from the others, line by line. */
export const VariantLines = ({panels}: ListingPanelsProps) => (
  <View>
    {panels.map(({title, value}, index) => (
      <Row key={index} align="flex-start" spacing={8}>
        <Flex>
          <ListingCardText color={OvColors.Black}>{`${title ?? ''}:`}</ListingCardText>
        </Flex>
        <Flex>
          <ListingCardText color={OvColors.Black}>{value}</ListingCardText>
        </Flex>
      </Row>
    ))}
  </View>
);

const styles = StyleSheet.create({
  cell: {alignItems: 'flex-start', gap: 8, marginTop: 8, padding: 12},
  notFirst: {borderLeftWidth: 1, borderLeftColor: OvColors.GrayBottomBorder2},
  box: {backgroundColor: OvColors.White, paddingVertical: 1},
});
