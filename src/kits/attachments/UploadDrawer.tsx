import {ImageDrawerLayout} from '@/kits/scanner';
import {type PickedDocument} from '@/platform/documentPicker';
import {pickPhotos} from '@/platform/photoPicker';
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
  const ways = {
    'Take photo with camera': () => onChoose({from: 'camera'}),
    'Upload photo from Gallery': chooseFromGallery,
    'Upload file': chooseFile,
  };
  return (
    <ImageDrawerLayout
      title={title}
      buttons={Object.entries(ways).map(([title, onPress]) => ({title, onPress}))}
      onCancel={() => onChoose()}
    />
  );
}
