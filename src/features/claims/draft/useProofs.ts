import {useRef} from 'react';
import {
  ATTACHMENT_UPLOAD_STATUS,
  type PickedAttachments,
  type Upload,
  useUploads,
} from '@/kits/attachments';
import {snackbar} from '@/ui/overlays';
import {checkProof, nameOf, type Proof, sendProof} from './proofs';

export type ProofUpload = Upload<{path: string}, Proof>;

const tellFailure = ({type}: Proof, reason: string) =>
  snackbar.show({text: `${type.includes('image') ? 'Image' : 'File'} Upload Failed, ${reason}`});

/** The photos of a claim. One that fails does not stay. */
export function useProofs() {
  const [uploads, {add, remove}] = useUploads<{path: string}, Proof>(sendProof);
  // Counted on after a removal: no two files of a field may have one name.
  const counts = useRef<Record<string, number>>({});

  const addOne = async (proof: Proof) => {
    const problem = await checkProof(proof);
    if (problem) return tellFailure(proof, problem);
    const upload = await add(proof);
    if (!upload?.error) return;
    remove(upload.id);
    tellFailure(proof, 'in API');
  };
  return {
    uploads,
    remove,
    isUploading: uploads.some(({status}) => status === ATTACHMENT_UPLOAD_STATUS.UPLOADING),
    add(field: string, {from, files}: PickedAttachments) {
      for (const file of files) {
        const number = counts.current[field] ?? 0;
        counts.current[field] = number + 1;
        void addOne({...file, field, name: nameOf(file, from, number)});
      }
    },
  };
}

export type Proofs = ReturnType<typeof useProofs>;
