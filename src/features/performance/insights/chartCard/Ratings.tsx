/*
 * Draws a row for each rating, its bar measured against the highest count and not against the
 * total.
 */
import {StyleSheet} from 'react-native';
import {ProgressBar} from '@/ui/display';
import {Star} from '@/ui/icons';
import {Column, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {type Rating} from '../requests';

/** How often buyers gave each number of stars; the longest bar stands for the most. */
export function Ratings({ratings}: {ratings: readonly Rating[]}) {
  // The leading 0 keeps an empty list from giving -Infinity. Counts of 40, 10 and null give bars
  // of 1, 0.25 and 0. If all are 0, `most &&` yields 0 and avoids 0 / 0.
  const most = Math.max(0, ...ratings.map(({count}) => count ?? 0));
  return (
    <Column spacing={8} style={styles.ratings}>
      {ratings.map(({name, count}, index) => (
        <Row key={index} spacing={8}>
          <Text style={styles.name}>{name}</Text>
          <Star size={16} />
          <ProgressBar
            progress={most && (count ?? 0) / most}
            unfilledColor="#cecece"
            width={180}
            accessibilityLabel={`${name}: ${count ?? 0}`}
            style={styles.bar}
          />
          <Text>{count}</Text>
        </Row>
      ))}
    </Column>
  );
}

const styles = StyleSheet.create({
  ratings: {padding: 12},
  name: {minWidth: 10},
  bar: {flexShrink: 1},
});
