import {useRef, useState} from 'react';
import {pickFile} from '@/kits/attachments';
import {checkSupportFile, uploadToSupport} from '@/kits/conversation';
import {type IssueForm, type IssueFormField} from '@/kits/issueForm';
import {type Attachment, fixAttachmentName} from '@/runtime/files';
import {useLatest} from '@/runtime/util';
import {GetReadableSize} from '@/ui/files';
import {type UploadedFile} from './incident';
import {draftTracker, targets} from './targets';

/** Between choosing a file and sending it off. */
const UPLOAD_DELAY = 500;

async function findProblem(file: Attachment, {maxSize, components}: IssueFormField) {
  if (!file.name.trim() || !file.type) {
    return 'Incorrect file name format. Either name or extension is missing';
  }
  const [problem] = (await checkSupportFile(file)).split('\n');
  const limit = components?.maxSize ?? maxSize;
  return limit && !problem && file.size > limit
    ? `Attachment size must NOT be more than ${GetReadableSize(limit)}`
    : problem;
}

/** The files of a form's fields: each is sent as soon as it is chosen. */
export function useDocuments(form: IssueForm) {
  const latestForm = useLatest(form);
  /** The name of its field for each file that is on its way. */
  const [uploading, setUploading] = useState<readonly string[]>([]);

  /** By the name of their field. The form as it was last drawn misses a file that came since. */
  const files = useRef<Readonly<Record<string, readonly UploadedFile[] | undefined>>>({});

  const changeFiles = (
    name: string,
    change: (known: readonly UploadedFile[]) => readonly UploadedFile[],
  ) => {
    const changed = change(files.current[name] ?? []);
    files.current = {...files.current, [name]: changed};
    latestForm.current.change(name, changed);
  };

  const upload = async (name: string, file: Attachment) => {
    setUploading(names => [...names, name]);
    await new Promise(resolve => setTimeout(resolve, UPLOAD_DELAY));
    const {response} = await uploadToSupport('/support/attachments', file);
    setUploading(names => names.filter((_, index) => index !== names.indexOf(name)));
    const outcome = response ? targets.UPLOAD_FILE_SUCCESS : targets.UPLOAD_FILE_FAILURE;
    draftTracker.target(outcome).plain();
    if (response) {
      const uploaded = {fileUploadUrl: response.url, fileName: file.name};
      changeFiles(name, known => [...known, uploaded]);
    } else {
      latestForm.current.setError(name, 'Something went wrong while uploading attachment');
    }
  };

  return {
    isUploading: (name?: string) => (name ? uploading.includes(name) : uploading.length > 0),
    async add(field: IssueFormField) {
      draftTracker.target(targets.UPLOAD_FILE_CLICK).plain();
      const picked = await pickFile(field.components?.acceptedMimeTypes ?? undefined);
      if (!picked) return;
      const problem = await findProblem(picked, field);
      if (problem) {
        latestForm.current.setError(field.name, problem);
        return;
      }
      const file = {...picked, name: picked.name.replace(' ', '_')};
      fixAttachmentName(file);
      await upload(field.name, file);
    },
    remove: (name: string, removed: UploadedFile) =>
      changeFiles(name, known =>
        known.filter(({fileUploadUrl}) => fileUploadUrl !== removed.fileUploadUrl),
      ),
  };
}

export type Documents = ReturnType<typeof useDocuments>;
