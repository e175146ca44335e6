import {useState} from 'react';
import {useWindowDimensions} from 'react-native';
import {type PageTracker} from '@/runtime/analytics';
import {getUrl} from '@/ui/format';
import {ImagePreviewContainer} from './ImagePreviewContainer';

/** The product's pictures over the whole page, once `show` was called. */
export function useImagePreview(tracker: PageTracker) {
  const {width} = useWindowDimensions();
  const [shown, setShown] = useState<{images: string[]; initialIndex: number}>();
  const target = (name: string) => tracker.target(`Image_Preview_${name}`);

  const show = (images: string[], initialIndex: number) => {
    target('Open').click();
    setShown({images, initialIndex});
  };
  const close = () => {
    target('Close').click();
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
      onZoom={() => target('Double_Click_Zoom').click()}
      onImageSwipe={() => target('Swipe').plain()}
      onThumbnailPress={index => target(`Thumbnail_${index}`).click()}
    />
  );
  return [preview, show] as const;
}
