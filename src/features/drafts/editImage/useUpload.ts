/*
 * Makes the finished file, checks its size, uploads it and reports back to the screen that asked.
 * The action turns each expected failure into a problem text, and send shows that text or
 * completes and closes. The running upload is also held in a ref, so that the cleanup on leaving
 * waits for it before the folder is emptied.
 */
import {useNavigation} from '@react-navigation/native';
import {useEffect, useRef, useState} from 'react';
import {hasRoomFor} from '@/platform/device';
import {newPictureName} from '@/platform/fileNames';
import {dropPicked} from '@/platform/pickedFiles';
import {type Picture} from '@/platform/pictureEditor';
import {type Sandbox, sizeOfFile} from '@/platform/pictureFolder';
import {type ListingsScreens, type PictureReply} from '@/routes';
import {NO_ROOM, uploadFile} from '@/runtime/files';
import {serverWords, useAction} from '@/runtime/net';
import {unsavedWork} from '@/runtime/stores';
import {snackbar} from '@/ui/overlays';

const UNKNOWN = 'Something went wrong. Please try again';
const TOO_LARGE = 'File size exceeds the maximum limit';

export type WantedPicture = NonNullable<ListingsScreens['EditImage']>;

/** Sends a finished picture. An answer that comes after the seller has left changes nothing any more. */
export function useUpload(
  sandbox: Sandbox,
  {name, maxFileSize, uploadPath, onUploadComplete}: WantedPicture,
  /** Told before the screen closes. */
  onSent: () => void,
) {
  const navigation = useNavigation();
  const [progress, setProgress] = useState(0);
  // Starts out resolved, so leaving without an upload clears at once.
  const upload = useRef<Promise<unknown>>(Promise.resolve());
  useEffect(
    () => () => {
      // Work still kept under this name needs its file in the folder, so the folder is then left
      // alone.
      const clear = () => (unsavedWork.of(name) ? undefined : sandbox.clearDir());
      void upload.current.then(clear).catch(() => {});
    },
    [sandbox, name],
  );

  const {busy, run} = useAction(async (finish: () => Promise<Picture>) => {
    setProgress(0);
    const file = await finish().catch(() => undefined);
    // An unreadable size becomes 0 and is treated like a file that was not made. A file of exactly
    // maxFileSize passes the check below.
    const size = file && (await sizeOfFile(file.uri).catch(() => 0));
    if (!file || !size) return {problem: hasRoomFor(maxFileSize) ? UNKNOWN : NO_ROOM};
    if (size > maxFileSize) return {problem: TOO_LARGE};
    const sending = uploadFile<PictureReply>(
      uploadPath,
      {...file, name: newPictureName(file.type)},
      {},
      {},
      sent => setProgress(sent * 100),
    );
    upload.current = sending;
    const {response, error} = await sending;
    dropPicked(file.uri);
    return error ? {problem: serverWords(error, UNKNOWN), error} : {response};
  });

  /** `finish` makes the file, anew for each try: one that a full phone has made may lack its end. */
  const send = async (finish: () => Promise<Picture>) => {
    const outcome = await run(finish);
    if (!outcome || !navigation.isFocused()) return;
    // Too large a file gets no retry, since the same edits would be made again.
    const {problem, error, response} = outcome;
    if (problem) {
      snackbar.show({
        text: problem,
        error,
        duration: 'medium',
        action:
          problem === TOO_LARGE ? undefined : {title: 'RETRY', onPress: () => void send(finish)},
      });
      return;
    }
    // The unsaved work is ended before goBack, while this screen is still open.
    onSent();
    onUploadComplete(response);
    navigation.goBack();
  };
  return {isSending: busy, progress, send};
}
