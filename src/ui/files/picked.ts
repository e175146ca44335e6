import {hasRoomFor} from '@/platform/device';
import {type PickedDocument} from '@/platform/documentPicker';
import {NO_ROOM, ONE_MB} from '@/runtime/files';
import {showToast} from '../overlays/toast';

/** What comes of the phone's chooser: nothing where the seller backs out, or the phone has no room for a copy. */
export const picked = (choosing: Promise<PickedDocument[]>): Promise<PickedDocument[]> =>
  choosing.catch(() => {
    if (!hasRoomFor(ONE_MB)) showToast(NO_ROOM);
    return [];
  });
