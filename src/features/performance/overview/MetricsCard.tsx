import {StyleSheet} from 'react-native';
import {Column, Row, SideBySide} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {card} from '../shared/card';
import {TierBadge} from '../shared/TierBadge';
import {type TierCard} from './tierCards';

/** The tier of one area, and the figures that make it. */
export const MetricsCard = ({title, tier, cells}: TierCard) => (
  <Column spacing={8} style={[card, styles.card]}>
    <Row spacing={8}>
      <TierBadge tier={tier} />
      <Text role="heading" type={TextType.SUBHEAD} style={styles.text}>
        {title}
      </Text>
    </Row>
    <SideBySide room={80} spacing={12} style={styles.cells}>
      {cells.map(({title, tier, value}) => (
        <Row key={title} align="flex-start" spacing={4}>
          {tier ? <TierBadge tier={tier} size={16} /> : null}
          <Column style={styles.text}>
            <Text numberOfLines={2}>{title}</Text>
            <Text fontWeight="bold">{value}</Text>
          </Column>
        </Row>
      ))}
    </SideBySide>
  </Column>
);

const styles = StyleSheet.create({
  card: {padding: 12},
  cells: {paddingVertical: 12},
  text: {flex: 1},
});
