import {type PageTracker} from '@/runtime/analytics';
import {createHandover} from '@/shell/navigation';

/** What the screen for another stock does in the name of the card that opened it. */
export const stockChoice = createHandover<{
  onSubmit: (locationId: string, stock: number) => void;
  recoListPageTracker: PageTracker;
}>();
