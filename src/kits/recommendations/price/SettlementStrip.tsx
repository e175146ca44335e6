import {StyleSheet} from 'react-native';
import {round, rupees} from '@/ui/format';
import {Column} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type AverageSettlement} from './requests.types';

type Split = NonNullable<AverageSettlement['zone_level_splits']>[number];

/** "0.5 x 100  +  0.3 x 110  +  0.2 x 120"; a line ends only between the terms. */
const termsOf = ({national, zonal, local}: Split) =>
  [national, zonal, local]
    .map(zone => {
      const share = round((zone?.split_percentage ?? 0) / 100, 4);
      return `${share}\u00a0x\u00a0${zone?.settlement_value ?? 0}`;
    })
    .join('  +  ');

/** The lines of the formula; with more than two kinds of fulfilment it would say nothing. */
export function formulaOf({settlement_value, zone_level_splits}: AverageSettlement): string[] {
  const [first, second, ...others] = zone_level_splits ?? [];
  if (!first || others.length > 0) return [];
  if (!second) return [`${rupees(settlement_value)} = ${termsOf(first)}`];
  return [`${rupees(settlement_value)} = (${termsOf(first)})`, ` + (${termsOf(second)})`];
}

/** How the average comes about. */
export function SettlementStrip({avgSettlement}: {avgSettlement: AverageSettlement}) {
  const lines = formulaOf(avgSettlement);
  return (
    lines.length > 0 && (
      <Column align="center" style={styles.strip}>
        {lines.map(line => (
          <Text key={line} style={styles.line}>
            {line}
          </Text>
        ))}
      </Column>
    )
  );
}

const styles = StyleSheet.create({
  strip: {
    padding: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: OvColors.Green5,
    backgroundColor: OvColors.LightGreen,
  },
  line: {textAlign: 'center'},
});
