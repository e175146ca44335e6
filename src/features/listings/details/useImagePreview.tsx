import {useState} from 'react';
import {useWindowDimensions} from 'react-native';
import {ImagePreviewContainer} from '@/kits/imagePreview';
import {getUrl} from '@/ui/format';
import {targets, tracker} from './targets';

const {IMAGE_PREVIEW} = targets;
const click = (target: string) => tracker.target(target).click();

/** The product's pictures over the whole page, once `show` was called. */
export function useImagePreview() {
  const {width} = useWindowDimensions();
  const [shown, setShown] = useState<{images: string[]; initialIndex: number}>();
  const show = (images: string[], initialIndex: number) => {
    click(IMAGE_PREVIEW.OPEN);
    setShown({images, initialIndex});
  };
  const close = () => {
    click(IMAGE_PREVIEW.CLOSE);
    setShown(undefined);
  };
  const preview = shown && (
    <ImagePreviewContainer
      images={shown.images.map(image => ({
        sourceURL: getUrl(image, {width, height: width, quality: 70}),
        thumbnailSourceURL: getUrl(image),
      }))}
      initialIndex={shown.initialIndex}
      onClose={close}
      onZoom={() => click(IMAGE_PREVIEW.ZOOM)}
      onImageSwipe={() => tracker.target(IMAGE_PREVIEW.SWIPE).plain()}
      onThumbnailPress={index => click(`${IMAGE_PREVIEW.THUMBNAIL}_${index}`)}
    />
  );
  return [preview, show] as const;
}
