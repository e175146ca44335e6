/*
 * Turns a file on a server into two handlers, one that shows a copy in another app and one that
 * keeps it. Both work out the names first, announce the download, save the copy and then report
 * the outcome through the snackbar and `targetEv`. A failed save doesn't reject the handler's
 * promise: the error goes to the snackbar and, for a preview, to `onError` as well.
 */
import {AppState, Platform} from 'react-native';
import {downloadProblem, type SavedFile, saveDocument} from '@/runtime/files';
import {serverWords} from '@/runtime/net';
import {snackbar} from '../overlays/snackbar';
import {nameFile, type RemoteFile} from './remoteFile';

export interface FileActionOptions {
  file: RemoteFile;
  /** Extra request headers. */
  headers?: Record<string, string>;
  /** Records what the seller does and what comes of it. */
  targetEv?: {action(name: string): void};
  onPress?(): void;
  onOpen?(): void;
  onDismiss?(): void;
  onError?(error: unknown): void;
}

export interface FileActions {
  handlePreview(): Promise<void>;
  handleDownload(): Promise<void>;
}

/** Looking at a file on the server and keeping it; the seller is told how each goes. */
export function fileActions({
  file,
  headers,
  targetEv,
  onPress,
  onOpen,
  onDismiss,
  onError,
}: FileActionOptions): FileActions {
  const tell = (text: string) => snackbar.show({variant: 'neutral', text, duration: 'short'});

  return {
    async handlePreview() {
      // Named at the press, as the copy's name carries the current time to the second.
      const {name, copyName} = nameFile(file);
      onPress?.();
      targetEv?.action('FILE_VIEWER_CLICK');
      tell(`'${name}' downloading...`);
      try {
        await view(await saveDocument(file.url, copyName('_'), headers), () => {
          targetEv?.action('FILE_VIEWER_OPEN');
          onOpen?.();
        });
        targetEv?.action('FILE_VIEWER_DISMISS');
        onDismiss?.();
      } catch (error) {
        targetEv?.action('FILE_VIEWER_ERROR');
        snackbar.show({
          text: serverWords(error, 'Something went wrong when viewing the file'),
          error,
          duration: 'medium',
        });
        onError?.(error);
      }
    },

    async handleDownload() {
      const {name, copyName} = nameFile(file);
      targetEv?.action('FILE_DOWNLOAD_STARTED');
      tell(`'${name}' downloading...`);
      try {
        const saved = await saveDocument(file.url, copyName('-'), headers);
        // On iOS the saved file is opened too. A failure to open it is swallowed: the copy is
        // there, so the download still counts as successful.
        if (Platform.OS === 'ios') saved.open().catch(() => {});
        targetEv?.action('FILE_DOWNLOAD_SUCCESSFUL');
        tell(`'${name}' has been downloaded successfully`);
      } catch (error) {
        targetEv?.action('FILE_DOWNLOAD_FAILED');
        const words = `Failed to download ${name}. Please try after some time`;
        snackbar.show({text: downloadProblem(error, words), error});
      }
    },
  };
}

/** Shows a file in another app; resolves when the seller is back from there. */
const view = (file: SavedFile, onOpen: () => void) =>
  new Promise<void>((resolve, reject) => {
    // Listens before the file is opened, so that a quick switch to the other app isn't missed.
    const appState = AppState.addEventListener('change', state => {
      if (state === 'background') onOpen();
      if (state === 'active') {
        appState.remove();
        resolve();
      }
    });
    file.open().catch(error => {
      // The listener has to go here too; left in place, it would call `onOpen` when the seller
      // next leaves the app for some other reason.
      appState.remove();
      reject(error);
    });
  });
