import {useEffect, useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Touchable} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type DetailCard} from './detail';

export const TAB_STRIP_HEIGHT = 48;

interface TabStripProps {
  tabs: readonly DetailCard[];
  selected: number;
  onSelect: (index: number) => void;
}

/** The parts of the page. The one in view is marked, and stays in view itself. */
export function TabStrip({tabs, selected, onSelect}: TabStripProps) {
  const strip = useRef<ScrollView>(null);
  const starts = useRef<number[]>([]);
  useEffect(() => {
    // The tab before it shows that there is more.
    const x = starts.current[selected - 1] ?? 0;
    strip.current?.scrollTo({x, animated: true});
  }, [selected]);
  return (
    <View style={styles.strip}>
      <ScrollView ref={strip} role="tablist" horizontal showsHorizontalScrollIndicator={false}>
        {tabs.map(({key, value}, index) => {
          const isSelected = index === selected;
          return (
            <Touchable
              key={key}
              role="tab"
              aria-selected={isSelected}
              onLayout={({nativeEvent}) => (starts.current[index] = nativeEvent.layout.x)}
              onPress={() => onSelect(index)}
              style={[styles.tab, isSelected && styles.selected]}>
              <Text color={isSelected ? OvColors.Blue : OvColors.Gray4}>{value}</Text>
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    height: TAB_STRIP_HEIGHT,
    backgroundColor: OvColors.White,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
  },
  tab: {
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  selected: {borderBottomColor: OvColors.Blue},
});
