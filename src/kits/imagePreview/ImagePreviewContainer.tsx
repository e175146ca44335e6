import {useRef, useState} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {Gallery, type GalleryRefType} from 'react-native-zoom-toolkit';
import {useLatest} from '@/runtime/util';
import {useAnimatedFlag} from '@/ui/layout';
import {TitledPage} from '@/ui/page';
import {OvColors} from '@/ui/theme';
import {type PreviewImage} from './PreviewImage';
import {ThumbnailStrip} from './ThumbnailStrip';
import {ZoomedPicture} from './ZoomedPicture';

interface ImagePreviewContainerProps {
  images: readonly PreviewImage[];
  initialIndex?: number;
  onClose: () => void;
  /** The seller looks closer. */
  onZoom?: () => void;
  onImageSwipe?: (index: number) => void;
  onThumbnailPress?: (index: number) => void;
}

/** What the owner's page still shows while the preview shrinks away. */
const CLOSING = 200;

/** A product's pictures over the whole screen. Draw it beside the page, not in it. */
export function ImagePreviewContainer({
  images,
  initialIndex = 0,
  onClose,
  onZoom,
  onImageSwipe,
  onThumbnailPress,
}: ImagePreviewContainerProps) {
  const gallery = useRef<GalleryRefType>(null);
  const [shown, setShown] = useState(initialIndex);
  const [isOpen, setOpen] = useState(true);
  const scale = useAnimatedFlag(isOpen, {from: false, duration: 300});
  const opacity = scale.interpolate({inputRange: [0, 0.01, 1], outputRange: [0, 0.2, 1]});

  const close = () => {
    if (isOpen) setTimeout(onClose, CLOSING);
    setOpen(false);
    return false;
  };
  const choose = (index: number) => {
    gallery.current?.setIndex(index);
    setShown(index);
    onThumbnailPress?.(index);
  };
  // The gallery keeps the function that it was first given.
  const latest = useLatest(shown);
  const swipeTo = (index: number) => {
    if (index === latest.current) return;
    setShown(index);
    onImageSwipe?.(index);
  };

  return (
    <Animated.View aria-modal style={[styles.overlay, {opacity, transform: [{scale}]}]}>
      <TitledPage
        title="Catalog Images"
        mayLeave={close}
        style={styles.body}
        foot={<ThumbnailStrip images={images} shown={shown} onPress={choose} />}>
        <Gallery
          ref={gallery}
          data={[...images]}
          initialIndex={initialIndex}
          renderItem={({sourceURL}) => <ZoomedPicture url={sourceURL} />}
          onIndexChange={swipeTo}
          onZoomBegin={onZoom}
        />
      </TitledPage>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: {...StyleSheet.absoluteFill, zIndex: 10},
  body: {backgroundColor: OvColors.White},
});
