import {downloadFile} from '@/runtime/files';
import {snackbar} from '../overlays/snackbar';

interface Download {
  url: string;
  /** What the file is called, to the seller and on the phone. */
  name: string;
  /** Said at the start. */
  text?: string;
}

/** Saves a file of the server and opens it. The seller is told how it goes. */
export async function downloadAndTell({
  url,
  name,
  text = `${name} downloading...`,
}: Download): Promise<void> {
  snackbar.show({text});
  snackbar.show(
    (await downloadFile(url, name, {}, true))
      ? {text: `${name} has been downloaded successfully!`, variant: 'positive'}
      : {text: `Failed to download ${name}!`, variant: 'negative', duration: 'medium'},
  );
}
