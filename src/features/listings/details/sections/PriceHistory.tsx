import {StyleSheet} from 'react-native';
import {CardItem, Triangle} from '@/ui/display';
import {formatMoment, rupees} from '@/ui/format';
import {Flex, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {AppDimens, OvColors} from '@/ui/theme';
import {type DetailPanel} from '../detail';

const Change = ({change}: {change: DetailPanel}) => {
  const {oldValue, newValue, channel, user} = change;
  const isDrop = Number(newValue) < Number(oldValue);
  return (
    <>
      <Row spacing={4}>
        <Text color={OvColors.Black} style={styles.old}>
          {rupees(oldValue)}
        </Text>
        <Text color={OvColors.Black}>{rupees(newValue)}</Text>
        <Triangle
          size={10}
          direction={isDrop ? 'down' : 'up'}
          color={isDrop ? OvColors.red : OvColors.Meadow}
        />
      </Row>
      <Text color={OvColors.Black}>{`Changed via: ${channel ?? ''}`}</Text>
      <Text color={OvColors.Black}>{`Changed by: ${user ?? ''}`}</Text>
    </>
  );
};

/** What the listing cost when, and who changed it. */
export function PriceHistory({changes}: {changes: DetailPanel[]}) {
  if (!changes.length) return <Text style={styles.none}>The price has not been changed yet.</Text>;
  return changes.map((change, index) => (
    <CardItem
      key={`${change.time} ${index}`}
      align="flex-start"
      spacing={8}
      isLast={index === changes.length - 1}>
      <Flex>
        <Text color={OvColors.Black}>{formatMoment(change.time)}</Text>
      </Flex>
      <Flex>
        <Change change={change} />
      </Flex>
    </CardItem>
  ));
}

const styles = StyleSheet.create({
  none: {padding: AppDimens.Padding, paddingTop: 4},
  old: {textDecorationLine: 'line-through'},
});
