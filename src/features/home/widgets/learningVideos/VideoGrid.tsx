import {useState} from 'react';
import {Animated, ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {Column, Row, scrollsByKeys} from '@/ui/layout';
import {type Theme, useTheme} from '@/ui/theme';
import {type LearningVideo} from './requests.types';
import {COLUMN_WIDTH, VideoItem} from './VideoItem';

interface VideoGridProps {
  videos: readonly LearningVideo[];
  onPress: (video: LearningVideo, index: number) => void;
}

/** Two rows that scroll sideways, with a bar that tells how far. */
export function VideoGrid({videos, onPress}: VideoGridProps) {
  const [{style}] = useTheme(styles);
  const window = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(0));
  const columns = Math.ceil(videos.length / 2);
  const track = 0.4 * window.width;
  const thumb = track / columns;
  const rows = [videos.slice(0, columns), videos.slice(columns)];

  return (
    <>
      <ScrollView
        {...scrollsByKeys}
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={COLUMN_WIDTH}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={({nativeEvent}) => offset.setValue(nativeEvent.contentOffset.x / COLUMN_WIDTH)}>
        <Column spacing={20} style={style.grid}>
          {rows.map((row, position) => (
            <Row key={position}>
              {row.map((video, column) => (
                <VideoItem
                  key={column}
                  video={video}
                  onPress={() => onPress(video, position * columns + column)}
                />
              ))}
            </Row>
          ))}
        </Column>
      </ScrollView>
      <View style={[style.track, {width: track}]}>
        <Animated.View
          style={[
            style.thumb,
            {
              width: thumb,
              transform: [
                {
                  translateX: offset.interpolate({
                    inputRange: [0, columns - 1],
                    outputRange: [0, track - thumb],
                    // An iPhone's list bounces beyond its ends.
                    extrapolate: 'clamp',
                  }),
                },
              ],
            },
          ]}
        />
      </View>
    </>
  );
}

const styles = ({core, input}: Theme) =>
  StyleSheet.create({
    grid: {paddingVertical: 16},
    track: {
      alignSelf: 'center',
      height: 5,
      marginBottom: 8,
      borderRadius: 5,
      overflow: 'hidden',
      backgroundColor: input.primaryDisabled,
    },
    thumb: {height: 5, borderRadius: 5, backgroundColor: core.primary},
  });
