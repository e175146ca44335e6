import {useEffect} from 'react';
import {ask} from '@/ui/overlays';
import {ftueStorage} from '@/ui/tutorial';
import {UploadHelperDrawer} from './images/UploadHelperDrawer';

const SEEN = 'image-helper';

async function showOnce() {
  if (!(await ftueStorage.isFTUE(SEEN))) return;
  await ask<void>(close => <UploadHelperDrawer onRead={close} />);
  await ftueStorage.completeFTUE(SEEN);
}

/** Tells a seller who opens a draft for the first time on this phone how to take good photos. */
export const useUploadHelp = () =>
  // A phone that keeps nothing tells it again next time.
  useEffect(() => void showOnce().catch(() => {}), []);
