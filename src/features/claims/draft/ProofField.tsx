import {type PickedAttachments, pickAttachments} from '@/kits/attachments';
import {type IssueForm, type IssueFormField, IssueFieldFrame} from '@/kits/issueForm';
import {useAppNavigator} from '@/shell/navigation';
import {FieldError} from '@/ui/inputs';
import {ThumbNailUploader} from '@/ui/thumbnails';
import {UploadedFiles} from '../shared/UploadedFiles';
import {uploadTargets as targets, uploadTracker as tracker} from './targets';
import {type Proofs} from './useProofs';

interface ProofFieldProps {
  field: IssueFormField;
  form: IssueForm;
  proofs: Proofs;
  onKnowMore: () => void;
}

/** Takes the photos that a field asks for. */
export function ProofField({field, form, proofs, onKnowMore}: ProofFieldProps) {
  const [, {goToTVG}] = useAppNavigator();
  const uploads = proofs.uploads.filter(({file}) => file.field === field.name);
  const missing = Math.max((field.minItems ?? 0) - uploads.length, 0);

  const preview = (uri: string, actions: {uploadImage?: () => void; deleteImage?: () => void}) => {
    tracker.target(targets.IMAGE_PREVIEW).click();
    goToTVG({screen: 'TVGImagePreview', params: {uri, actions}});
  };
  const add = (picked: PickedAttachments) => proofs.add(field.name, picked);
  const pick = async () => {
    const picked = await pickAttachments({
      title: field.displayName ?? '',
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
        onOpen={({id, file}) => preview(file.uri, {deleteImage: () => proofs.remove(id)})}
        onRemove={proofs.remove}>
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
