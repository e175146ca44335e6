import {type PickedDocument} from '@/platform/documentPicker';
import {pickPhotos} from '@/platform/photoPicker';
import {Button} from '@/ui/buttons';
import {picked} from '@/ui/files';
import {DrawerContent} from '@/ui/overlays';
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
    const files = await picked(pickPhotos());
    if (files.length) onChoose({from: 'gallery', files});
  };
  const chooseFile = async () => {
    const file = await pickFile('image/*');
    onChoose(file && {from: 'file', files: [file]});
  };
  const ways = {
    'Take photo with camera': () => onChoose({from: 'camera'}),
    'Upload photo from Gallery': chooseFromGallery,
    'Upload file': chooseFile,
  };
  return (
    <DrawerContent title={title}>
      {Object.entries(ways).map(([way, choose]) => (
        <Button key={way} onPress={() => void choose()}>
          {way}
        </Button>
      ))}
      <Button variant="text" color="secondary" onPress={() => onChoose()}>
        Cancel
      </Button>
    </DrawerContent>
  );
}
