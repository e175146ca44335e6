import {StyleSheet, View} from 'react-native';
import {Row} from '@/ui/layout';
import {type StoryClock, useStoryClock} from './useStoryClock';

interface ProgressBarsProps extends StoryClock {
  stories: number;
  /** The story that is shown. */
  index: number;
}

function CurrentBar(clock: StoryClock) {
  const progress = useStoryClock(clock);
  return <View style={[styles.filled, {width: `${progress}%`}]} />;
}

/** A bar for each story, filled as far as it has been shown. */
export const ProgressBars = ({stories, index, ...clock}: ProgressBarsProps) => (
  <Row spacing={4} aria-hidden style={styles.bars}>
    {Array.from({length: stories}, (_, story) => (
      <View key={story} style={styles.bar}>
        {story === index && <CurrentBar {...clock} />}
        {story < index && <View style={styles.filled} />}
      </View>
    ))}
  </Row>
);

const styles = StyleSheet.create({
  bars: {marginHorizontal: 16, marginVertical: 8},
  bar: {
    flex: 1,
    height: 3,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: '#87888ACC',
  },
  filled: {height: 3, borderRadius: 20, backgroundColor: '#FFFFFF'},
});
