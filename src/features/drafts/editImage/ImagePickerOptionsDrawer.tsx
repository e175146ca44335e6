/*
 * Asks for a photo from the gallery or the camera and hands it on once it is ready for use. A tap
 * runs pick through useAction; pick opens the chosen source, passes the first picture to prepare,
 * and gives the result to onEnd. Errors from either step are caught here and shown in a snackbar,
 * so onEnd hears only of a prepared photo or of a cancel.
 */
import {type ComponentType} from 'react';
import {StyleSheet} from 'react-native';
import {CameraIcon} from '@/kits/attachments';
import {pickPhotos, takePhoto} from '@/platform/photoPicker';
import {type Picture} from '@/platform/pictureEditor';
import {serverWords, useAction} from '@/runtime/net';
import {Button} from '@/ui/buttons';
import {type IconProps} from '@/ui/icons';
import {Row, Touchable} from '@/ui/layout';
import {DrawerContent, snackbar} from '@/ui/overlays';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {GalleryIcon} from '../shared/GalleryIcon';
import {targets, tracker} from './targets';

/**
 * Derived from the tracking names, so a key added there does not compile until sources has an
 * entry for it as well.
 */
type Source = keyof typeof targets.UPLOAD_OPTIONS;

const sources: Record<
  Source,
  {label: string; Icon: ComponentType<IconProps>; pick: () => Promise<Picture[]>}
> = {
  gallery: {label: 'Gallery', Icon: GalleryIcon, pick: () => pickPhotos(false)},
  camera: {label: 'Camera', Icon: CameraIcon, pick: takePhoto},
};

interface ImagePickerOptionsDrawerProps<Ready> {
  title: string;
  hasCamera: boolean;
  /** Makes a photo ready to be worked on; rejects when it can't be used. */
  prepare: (photo: Picture) => Promise<Ready>;
  /**
   * Called without a picture when the seller presses Cancel.
   */
  onEnd: (picture?: Ready) => void;
}

/** Offers the ways to a photo. It stays open behind the phone's own picker until there is one. */
export function ImagePickerOptionsDrawer<Ready>({
  title,
  hasCamera,
  prepare,
  onEnd,
}: ImagePickerOptionsDrawerProps<Ready>) {
  const pick = async (source: Source) => {
    tracker.target(targets.UPLOAD_OPTIONS[source]).click();
    try {
      // The list may be empty; photo is then undefined, onEnd is not called and the drawer stays
      // open.
      const [photo] = await sources[source].pick();
      tracker.target(targets.IMAGE_PICK).click();
      if (photo) onEnd(await prepare(photo));
    } catch (error) {
      // A photo that prepare rejects ends here too, and the seller can still choose another.
      snackbar.show({
        text: serverWords(error, 'Something went wrong'),
        error,
        action: {title: 'RETRY', onPress: () => void pick('gallery')},
      });
    }
  };
  const {run} = useAction(pick);
  // The gallery is offered in both cases, the camera only where the caller found that it can be
  // used.
  const offered: Source[] = hasCamera ? ['gallery', 'camera'] : ['gallery'];
  return (
    <DrawerContent title={title}>
      <Row spacing={12}>
        {offered.map(source => {
          const {label, Icon} = sources[source];
          return (
            <Touchable
              key={source}
              aria-label={label}
              style={styles.tile}
              onPress={() => void run(source)}>
              <Icon color={OvColors.Blue} />
              <Text color={OvColors.Black}>{label}</Text>
            </Touchable>
          );
        })}
      </Row>
      <Button variant="text" color="secondary" onPress={() => onEnd()}>
        Cancel
      </Button>
    </DrawerContent>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    gap: 8,
    paddingVertical: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: OvColors.GrayBottomBorder,
    alignItems: 'center',
  },
});
