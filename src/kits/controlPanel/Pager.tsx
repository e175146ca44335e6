import {type ReactNode, useState} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {Row} from '@/ui/layout';
import {OvColors} from '@/ui/theme';

/** Pages side by side, to be swiped. */
export function Pager({pages}: {pages: readonly ReactNode[]}) {
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  const [current, setCurrent] = useState(0);
  const last = pages.length - 1;
  return (
    <View onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        horizontal
        pagingEnabled
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={200}
        onScroll={({nativeEvent}) => {
          const page = Math.round(nativeEvent.contentOffset.x / width);
          setCurrent(Math.min(Math.max(page, 0), last));
        }}>
        {pages.map((page, index) => (
          <View key={index} style={{width}}>
            {page}
          </View>
        ))}
      </ScrollView>
      {last > 0 && (
        <Row justify="center" spacing={8} style={styles.bullets}>
          {pages.map((_page, index) => (
            <View key={index} style={[styles.bullet, index === current && styles.current]} />
          ))}
        </Row>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bullets: {paddingVertical: 8},
  bullet: {
    width: 8,
    height: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: OvColors.Blue,
    backgroundColor: OvColors.White,
  },
  current: {backgroundColor: OvColors.Blue},
});
