import {type ReactNode, useEffect, useRef, useState} from 'react';
import {Animated, ScrollView, useWindowDimensions, View} from 'react-native';
import {scrollsByKeys} from '@/ui/layout';
import {Indicator} from './Indicator';

const AUTOPLAY_INTERVAL = 5_000;

interface CarouselProps<Item> {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  /** Whether a single slide has its dot, too. */
  hasLoneDot?: boolean;
}

/** Slides as wide as the window. They go on to the last one by themselves until the seller takes over. */
export function Carousel<Item>({data, renderItem, hasLoneDot = false}: CarouselProps<Item>) {
  const {width} = useWindowDimensions();
  const list = useRef<ScrollView>(null);
  const active = useRef(0);
  /** Counted in slides. */
  const [position] = useState(() => new Animated.Value(0));
  const [isPlaying, setPlaying] = useState(true);
  const last = data.length - 1;

  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(() => {
      if (active.current < last) list.current?.scrollTo({x: (active.current + 1) * width});
    }, AUTOPLAY_INTERVAL);
    return () => clearInterval(timer);
  }, [isPlaying, last, width]);

  // A window that changes its width changes the slides; the one in view is to stay there.
  useEffect(() => list.current?.scrollTo({x: active.current * width, animated: false}), [width]);

  const takeOver = () => {
    setPlaying(false);
    return false; // the touch itself is for the slides
  };

  return (
    <View onStartShouldSetResponderCapture={takeOver}>
      <ScrollView
        {...scrollsByKeys}
        ref={list}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={({nativeEvent}) => {
          const slides = nativeEvent.contentOffset.x / width;
          position.setValue(slides);
          active.current = Math.round(slides);
        }}>
        {data.map((item, index) => (
          <View key={index} style={{width, flexGrow: 1}}>
            {renderItem(item, index)}
          </View>
        ))}
      </ScrollView>
      {(last > 0 || hasLoneDot) && <Indicator slides={data.length} position={position} />}
    </View>
  );
}
