import {useEffect, useState} from 'react';
import {type PickedDocument} from '@/platform/documentPicker';
import {dropPicked} from '@/platform/pickedFiles';
import {type UploadResult} from '@/runtime/files';
import {unsavedWork} from '@/runtime/stores';
import {useLatest} from '@/runtime/util';

export enum ATTACHMENT_UPLOAD_STATUS {
  UPLOADING,
  SUCCESS,
  FAILED,
}

/** A picked file on its way to the server. */
export interface Upload<
  Reply = unknown,
  File extends PickedDocument = PickedDocument,
> extends UploadResult<Reply> {
  id: number;
  file: File;
  status: ATTACHMENT_UPLOAD_STATUS;
}

interface UploadsOptions<Upload> {
  /** Of what they belong to, as it is kept: with that, their copies on the phone go, too. */
  name: string;
  /** From an earlier visit. */
  first?: readonly Upload[];
  /** Hears of every change at once, before it is drawn. */
  onChange?: (uploads: readonly Upload[]) => void;
}

/** Files to be kept for another visit: what is under way won't get there then. */
export const interrupted = <Sent extends Upload>(uploads: readonly Sent[]): readonly Sent[] =>
  uploads.map(upload =>
    upload.status === ATTACHMENT_UPLOAD_STATUS.UPLOADING
      ? {...upload, status: ATTACHMENT_UPLOAD_STATUS.FAILED}
      : upload,
  );

/**
 * The files that a seller adds to something, each sent at once by a call of its own:
 *
 *     const send = (file: PickedDocument) => uploadFile<{url: string}>(path, file);
 *     const [uploads, {add, retry, remove}] = useUploads(send, {name: `reply/${id}`});
 *     const upload = await add(file);
 *     if (upload?.error) snackbar.show(...);
 *
 * `add` and `retry` resolve with the file as it came out, and with nothing when it was removed first.
 */
export function useUploads<Reply, File extends PickedDocument = PickedDocument>(
  send: (file: File) => Promise<UploadResult<Reply>>,
  {name, first = [], onChange}: UploadsOptions<Upload<Reply, File>>,
) {
  const [uploads, show] = useState(first);
  const latest = useLatest({send, onChange});

  const [actions] = useState(() => {
    let current: readonly Upload<Reply, File>[] = uploads;
    let count = Math.max(0, ...uploads.map(({id}) => id));
    const set = (next: readonly Upload<Reply, File>[]) => {
      current = next;
      show(next);
      latest.current.onChange?.(next);
    };
    const replace = (upload: Upload<Reply, File>, next: Upload<Reply, File>) =>
      set(current.map(known => (known === upload ? next : known)));

    const drop = (uploads: readonly Upload<Reply, File>[]) =>
      uploads.forEach(({file}) => dropPicked(file.uri));

    const begin = async (upload: Upload<Reply, File>) => {
      const result = await latest.current.send(upload.file);
      if (!current.includes(upload)) return undefined;
      const {SUCCESS, FAILED} = ATTACHMENT_UPLOAD_STATUS;
      const ended = {...upload, ...result, status: result.error ? FAILED : SUCCESS};
      replace(upload, ended);
      return ended;
    };
    const start = (id: number, file: File): Upload<Reply, File> => ({
      id,
      file,
      status: ATTACHMENT_UPLOAD_STATUS.UPLOADING,
    });

    return {
      add(file: File) {
        count += 1;
        const upload = start(count, file);
        set([...current, upload]);
        return begin(upload);
      },
      /** Of one that failed. Any other is under way or there. */
      async retry(id: number) {
        const failed = current.find(upload => upload.id === id);
        if (failed?.status !== ATTACHMENT_UPLOAD_STATUS.FAILED) return undefined;
        const upload = start(id, failed.file);
        replace(failed, upload);
        return begin(upload);
      },
      remove(...ids: number[]) {
        drop(current.filter(({id}) => ids.includes(id)));
        set(current.filter(({id}) => !ids.includes(id)));
      },
      /** What still comes belongs to nothing any more. */
      end() {
        const left = current;
        current = [];
        // Only now is it decided what is kept.
        setTimeout(() => unsavedWork.of(name) === undefined && drop(left));
      },
    };
  });
  useEffect(() => actions.end, [actions]);

  return [uploads, actions] as const;
}
