import {StyleSheet, View} from 'react-native';
import {type ListingPanel} from '@/kits/listings';
import {ISSUE_STATUS, ListingCardText, StatusBadge} from '@/ui/display';
import {rupees} from '@/ui/format';
import {Flex, Row, SideBySide} from '@/ui/layout';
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
  <View style={styles.figures}>
    <SideBySide room={100} style={styles.cells}>
      {panels.map((panel, index) => (
        <View key={index} style={styles.cell}>
          <Figure panel={panel} />
        </View>
      ))}
    </SideBySide>
  </View>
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
  // The first cell of a line has no border: it is moved out of sight.
  figures: {overflow: 'hidden'},
  cells: {marginLeft: -1},
  cell: {
    flexGrow: 1,
    alignItems: 'flex-start',
    gap: 8,
    marginTop: 8,
    padding: 12,
    borderLeftWidth: 1,
    borderLeftColor: OvColors.GrayBottomBorder2,
  },
  box: {backgroundColor: OvColors.White, paddingVertical: 1},
});
