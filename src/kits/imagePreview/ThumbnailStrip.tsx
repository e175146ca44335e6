import {useEffect, useRef, useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {Touchable} from '@/ui/layout';
import {SessionImage} from '@/ui/thumbnails';
import {OvColors} from '@/ui/theme';
import {type PreviewImage} from './PreviewImage';

const CELL = 104;

interface ThumbnailStripProps {
  images: readonly PreviewImage[];
  /** Stays in view. */
  shown: number;
  onPress: (index: number) => void;
}

/** All pictures in a row, to choose one. */
export function ThumbnailStrip({images, shown, onPress}: ThumbnailStripProps) {
  const strip = useRef<ScrollView>(null);
  const offset = useRef(0);
  const [width, setWidth] = useState(0);

  useEffect(() => {
    if (!width) return;
    const start = shown * CELL;
    const room = width - CELL;
    if (start < offset.current) strip.current?.scrollTo({x: start - room * 0.1});
    else if (start > offset.current + room) strip.current?.scrollTo({x: start - room * 0.9});
  }, [shown, width]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      scrollEventThrottle={32}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
      onScroll={({nativeEvent}) => (offset.current = nativeEvent.contentOffset.x)}
      style={styles.strip}
      contentContainerStyle={styles.content}>
      {images.map(({sourceURL, thumbnailSourceURL = sourceURL}, index) => (
        <Touchable
          key={index}
          aria-label={`Picture ${index + 1} of ${images.length}`}
          aria-selected={index === shown}
          onPress={() => onPress(index)}
          style={[styles.thumbnail, index === shown && styles.shown]}>
          <SessionImage url={thumbnailSourceURL} resizeMode="contain" style={styles.picture} />
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: {height: 112, backgroundColor: OvColors.Gray6},
  content: {paddingVertical: 8},
  thumbnail: {
    width: 96,
    height: 96,
    marginHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: 'transparent',
  },
  shown: {borderWidth: 2, borderColor: OvColors.Blue},
  picture: {width: 94, height: 94, backgroundColor: OvColors.White},
});
