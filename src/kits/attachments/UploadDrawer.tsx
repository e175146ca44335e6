import {type PickedDocument} from '@/platform/documentPicker';
import {pickPhotos} from '@/platform/photoPicker';
import {Button} from '@/ui/buttons';
import {Container} from '@/ui/layout';
import {CustomRow, TitleText} from '@/ui/overlays';
import {pickFile} from './pickFile';

/** Where the files come from; photos of the camera are still to be taken. */
export type Choice = {from: 'camera'} | {from: 'gallery' | 'file'; files: PickedDocument[]};

interface UploadDrawerProps {
  title: string;
  onChoose: (choice?: Choice) => void;
}

/** Offers the ways to add photos and files. It stays open behind the phone's own picker. */
export function UploadDrawer({title, onChoose}: UploadDrawerProps) {
  const chooseFromGallery = async () => {
    const files = await pickPhotos().catch(() => []);
    if (files.length) onChoose({from: 'gallery', files});
  };
  const chooseFile = async () => {
    const file = await pickFile('image/*');
    onChoose(file && {from: 'file', files: [file]});
  };
  return (
    <Container>
      <CustomRow>
        <TitleText>{title}</TitleText>
      </CustomRow>
      <CustomRow>
        <Button fullWidth onPress={() => onChoose({from: 'camera'})}>
          Take photo with camera
        </Button>
      </CustomRow>
      <CustomRow>
        <Button fullWidth onPress={() => void chooseFromGallery()}>
          Upload photo from Gallery
        </Button>
      </CustomRow>
      <CustomRow>
        <Button fullWidth onPress={() => void chooseFile()}>
          Upload file
        </Button>
      </CustomRow>
      <CustomRow>
        <Button fullWidth variant="text" color="secondary" onPress={() => onChoose()}>
          Cancel
        </Button>
      </CustomRow>
    </Container>
  );
}
