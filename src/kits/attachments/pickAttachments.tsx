import {type PickedDocument} from '@/platform/documentPicker';
import {ask} from '@/ui/overlays';
import {CameraPage, type Photo} from './CameraPage';
import {type Choice, UploadDrawer} from './UploadDrawer';

export interface PickedAttachments {
  from: Choice['from'];
  files: PickedDocument[];
}

interface PickQuestion {
  title: string;
  cameraTitle?: string;
  /** What the seller reads where the phone asks for the camera. */
  cameraReason: string;
  /** The seller is about to take a photo. */
  onCamera?: () => void;
}

/**
 * Lets the seller take a photo, or choose photos or a file. Nothing when they back out:
 *
 *     const picked = await pickAttachments({title: 'Upload a document', cameraReason: '...'});
 *     picked?.files.forEach(add);
 */
export async function pickAttachments({
  title,
  cameraTitle = title,
  cameraReason,
  onCamera,
}: PickQuestion): Promise<PickedAttachments | undefined> {
  const choice = await ask<Choice>(answer => <UploadDrawer title={title} onChoose={answer} />);
  if (choice?.from !== 'camera') return choice;
  onCamera?.();
  const photo = await ask<Photo>(
    answer => <CameraPage title={cameraTitle} reason={cameraReason} onEnd={answer} />,
    {fills: true},
  );
  return photo && {from: 'camera', files: [fileOf(photo)]};
}

const fileOf = (photo: Photo): PickedDocument => ({
  ...photo,
  name: `UserUploadedFile_${Math.random()}.${photo.type === 'image/png' ? 'png' : 'jpg'}`,
  size: 0,
});
