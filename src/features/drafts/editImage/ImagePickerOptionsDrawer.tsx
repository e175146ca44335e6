import {type ComponentType} from 'react';
import {StyleSheet} from 'react-native';
import {CameraIcon} from '@/kits/attachments';
import {pickPhotos, takePhoto} from '@/platform/photoPicker';
import {type Picture} from '@/platform/pictureEditor';
import {useAction} from '@/runtime/net';
import {Button} from '@/ui/buttons';
import {type IconProps} from '@/ui/icons';
import {Container, Row, Touchable} from '@/ui/layout';
import {CustomRow, snackbar, TitleText} from '@/ui/overlays';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {GalleryIcon} from '../shared/GalleryIcon';
import {tracker} from './targets';

interface Source {
  target: string;
  label: string;
  Icon: ComponentType<IconProps>;
  pick: () => Promise<Picture[]>;
}

const gallery: Source = {
  target: 'gallery',
  label: 'Gallery',
  Icon: GalleryIcon,
  pick: () => pickPhotos(false),
};
const camera: Source = {target: 'camera', label: 'Camera', Icon: CameraIcon, pick: takePhoto};

interface ImagePickerOptionsDrawerProps<Ready> {
  title: string;
  hasCamera: boolean;
  /** Makes a photo ready to be worked on; rejects when it can't be used. */
  prepare: (photo: Picture) => Promise<Ready>;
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
    tracker.target(source.target).click();
    try {
      const [photo] = await source.pick();
      tracker.target('image_pick').click();
      if (photo) onEnd(await prepare(photo));
    } catch (error) {
      snackbar.show({
        text: 'Something went wrong',
        error,
        action: {title: 'RETRY', onPress: () => void pick(gallery)},
      });
    }
  };
  const {run} = useAction(pick);
  return (
    <Container>
      <CustomRow>
        <TitleText>{title}</TitleText>
      </CustomRow>
      <Row spacing={12}>
        {(hasCamera ? [gallery, camera] : [gallery]).map(source => (
          <Touchable
            key={source.label}
            aria-label={source.label}
            style={styles.tile}
            onPress={() => void run(source)}>
            <source.Icon color={OvColors.Blue} />
            <Text color={OvColors.Black}>{source.label}</Text>
          </Touchable>
        ))}
      </Row>
      <CustomRow>
        <Button fullWidth variant="text" color="secondary" onPress={() => onEnd()}>
          Cancel
        </Button>
      </CustomRow>
    </Container>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    gap: 8,
    marginTop: 8,
    paddingVertical: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: OvColors.GrayBottomBorder,
    alignItems: 'center',
  },
});
