import {downloadProblem, saveDocument} from '@/runtime/files';
import {onUserReset} from '@/runtime/storage';
import {restOfHurry} from '../layout/Touchable';
import {snackbar} from '../overlays/snackbar';

interface Download {
  url: string;
  /** What the file is called, to the seller and on the phone. */
  name: string;
  /** Said at the start. */
  text?: string;
}

/** The addresses of files that are on their way, or just there: a second tap wants no second one. */
const underWay = new Set<string>();
onUserReset(() => underWay.clear());

/** Saves a file of the server and opens it. The seller is told how it goes. */
export async function downloadAndTell({
  url,
  name,
  text = `${name} downloading...`,
}: Download): Promise<void> {
  if (underWay.has(url)) return;
  underWay.add(url);
  snackbar.show({text});
  const forget = () => underWay.delete(url);
  try {
    const saved = await saveDocument(url, name);
    // A phone that has nothing to show it with has it all the same.
    saved.open().catch(() => {});
    setTimeout(forget, restOfHurry());
    snackbar.show({text: `${name} has been downloaded successfully!`, variant: 'positive'});
  } catch (error) {
    forget();
    const problem = downloadProblem(error, `Failed to download ${name}!`);
    snackbar.show({text: problem, error, duration: 'medium'});
  }
}
