import {useState} from 'react';
import {type PageTracker} from '@/runtime/analytics';
import {ImagePreviewContainer} from './ImagePreviewContainer';

/** The product's pictures over the whole page, once `show` was called. */
export function useImagePreview(tracker: PageTracker) {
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
      {...shown}
      onClose={close}
      onZoom={() => target('Double_Click_Zoom').click()}
      onImageSwipe={() => target('Swipe').plain()}
      onThumbnailPress={index => target(`Thumbnail_${index}`).click()}
    />
  );
  return [preview, show] as const;
}
