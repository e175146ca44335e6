import {useState} from 'react';
import {StyleSheet, type ViewProps} from 'react-native';
import {apiPath} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {Column, Row} from '@/ui/layout';
import {snackbar} from '@/ui/overlays';
import {ErrorBox} from '../ErrorBox';
import {targets, tracker} from '../targets';
import {DraftGuidelines} from './DraftGuidelines';
import {ImageThumbnail} from './ImageThumbnail';
import {UploadDraftListingImage} from './UploadDraftListingImage';
import {type Images} from './useImages';

/** 15 MiB. */
const LARGEST_PHOTO = 15 * 1024 * 1024;

interface ProductImagesProps {
  images: Images;
  draftId: string;
  vertical?: string;
  onShowGuidelines: () => void;
  onGuidelinesLayout: ViewProps['onLayout'];
}

/** The places for a product's pictures: one of them large, and all to choose from. */
export function ProductImages({
  images: {slots, guidelines, put},
  draftId,
  vertical = '',
  onShowGuidelines,
  onGuidelinesLayout,
}: ProductImagesProps) {
  const [, {goToListings}] = useAppNavigator();
  const [index, setIndex] = useState(0);
  const slot = slots.at(index);
  const nameOf = (position: number) => slots[position].title || `Image ${position + 1}`;

  const upload = () => {
    if (!slot) return;
    tracker.target(targets.SAVE.UPLOAD_PHOTO).click();
    goToListings({
      screen: 'EditImage',
      params: {
        name: `photo/${draftId}/${slot.widget_order}`,
        imageURI: slot.image_value ?? undefined,
        maxFileSize: LARGEST_PHOTO,
        uploadPath: apiPath`/listings/product-image?draftId=${draftId}&vertical=${vertical}`,
        onUploadComplete({url, errors} = {}) {
          if (!url || errors?.length) {
            const text = `Could not upload Image ${errors?.[0]?.message ?? ''}`.trim();
            return snackbar.show({text, error: null, duration: 'long'});
          }
          put(slot, url);
          snackbar.show({
            text: 'Image Uploaded Successfully.Please click on Save to save draft',
            variant: 'positive',
          });
        },
      },
    });
  };

  return (
    <Column spacing={12} style={styles.tab}>
      {slot && (
        <UploadDraftListingImage
          name={nameOf(index)}
          slot={slot}
          onUpload={upload}
          onDelete={() => put(slot)}
          onShowGuidelines={onShowGuidelines}
        />
      )}
      <Row wrap="wrap" align="stretch" spacing={8} role="tablist">
        {slots.map((one, position) => (
          <ImageThumbnail
            key={position}
            name={nameOf(position)}
            slot={one}
            selected={position === index}
            onPress={() => setIndex(position)}
          />
        ))}
      </Row>
      <ErrorBox title="Quality check failed!" errors={slot?.errors} />
      <DraftGuidelines list={guidelines} onLayout={onGuidelinesLayout} />
    </Column>
  );
}

const styles = StyleSheet.create({tab: {padding: 12}});
