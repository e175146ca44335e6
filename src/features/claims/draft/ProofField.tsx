import {useRef} from 'react';
import {type PickedAttachments, pickAttachments} from '@/kits/attachments';
import {type IssueForm, type IssueFormField, IssueFieldFrame} from '@/kits/issueForm';
import {useAppNavigator} from '@/shell/navigation';
import {type Attachment} from '@/runtime/files';
import {FieldError} from '@/ui/inputs';
import {snackbar} from '@/ui/overlays';
import {ThumbNailUploader} from '@/ui/thumbnails';
import {CAMERA_REASON} from '../shared/messages';
import {UploadedFiles} from '../shared/UploadedFiles';
import {nameOf} from './proofs';
import {uploadTargets as targets, uploadTracker as tracker} from './targets';

interface ProofFieldProps {
  field: IssueFormField;
  form: IssueForm;
  onKnowMore: () => void;
}

/** Says why a file did not arrive. It stays where another try may help. */
async function tellFailure({type}: Attachment, ending: ReturnType<IssueForm['addFile']>) {
  const ended = await ending;
  const reason = ended && 'problem' in ended ? ended.problem : ended?.error && 'in API';
  const kind = type.includes('image') ? 'Image' : 'File';
  if (reason) snackbar.show({text: `${kind} Upload Failed, ${reason}`});
}

/** Takes the photos that a field asks for. */
export function ProofField({field, form, onKnowMore}: ProofFieldProps) {
  const [, {goToTVG}] = useAppNavigator();
  const uploads = form.filesOf(field);
  // Counted on after a removal and from an earlier visit: no two files of a field may have one name.
  const count = useRef(uploads.at(-1)?.id ?? 0);
  const missing = Math.max((field.minItems ?? 0) - uploads.length, 0);

  const preview = (uri: string, actions: {uploadImage?: () => void; deleteImage?: () => void}) => {
    tracker.target(targets.IMAGE_PREVIEW).click();
    goToTVG({screen: 'TVGImagePreview', params: {uri, actions}});
  };
  const add = ({from, files}: PickedAttachments) =>
    files.forEach(file => {
      const name = nameOf(file, from, count.current);
      count.current += 1;
      void tellFailure(file, form.addFile(field, {...file, name}));
    });
  const pick = async () => {
    const picked = await pickAttachments({
      title: field.displayName ?? '',
      cameraReason: CAMERA_REASON,
      onCamera: () => tracker.target(targets.CAMERA).action('OPEN'),
    });
    if (!picked) return;
    // A photo is looked at before it is sent.
    if (picked.from === 'camera') {
      return preview(picked.files[0].uri, {uploadImage: () => add(picked)});
    }
    const source = picked.from === 'gallery' ? targets.GALLERY : targets.DOCUMENT;
    tracker.target(source).action('FILES_PICKED');
    add(picked);
  };

  const error = form.errorOf(field);
  return (
    <IssueFieldFrame field={field} onKnowMore={onKnowMore}>
      <UploadedFiles
        uploads={uploads}
        onOpen={({id, file}) => preview(file.uri, {deleteImage: () => form.removeFile(id)})}
        onRetry={id => void form.retryFile(id)}
        onRemove={form.removeFile}>
        {Array.from({length: missing || 1}, (_, index) => (
          <ThumbNailUploader
            key={index}
            subText={missing ? undefined : '(optional)'}
            onPress={() => void pick()}
          />
        ))}
      </UploadedFiles>
      {error && <FieldError type="error" msg={error} />}
    </IssueFieldFrame>
  );
}
