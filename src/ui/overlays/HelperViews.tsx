import {onRepeat} from '@/runtime/net';
import {DateRangePicker} from '../dates/DateRangePicker';
import {DateTimePicker} from '../dates/DateTimePicker';
import {useDateRangePicker} from '../dates/useDateRangePicker';
import {useDateTimePicker} from '../dates/useDateTimePicker';
import {confirm} from './alert';
import {AlertDialog} from './AlertDialog';
import {BeneathClosed} from './beneathClosed';
import {BetweenScreens} from './BetweenScreens';
import {PopupDescription} from './PopupDescription';
import {SharedDrawer} from './SharedDrawer';
import {Snackbar} from './Snackbar';
import {usePopupDescription} from './usePopupDescription';

onRepeat(question =>
  confirm({title: 'Once more?', message: question, cancel: 'NO', confirm: 'YES'}),
);

/** Draws the overlays that any code can open, and the app's messages. The root mounts it once. */
export function HelperViews() {
  const [dateTimePicker] = useDateTimePicker();
  const [dateRangePicker, {hide: hideDateRangePicker}] = useDateRangePicker();
  const [popup, {hide: hidePopup}] = usePopupDescription();
  return (
    <>
      <BetweenScreens />
      <BeneathClosed />
      <DateTimePicker {...dateTimePicker} />
      <DateRangePicker {...dateRangePicker} onClose={hideDateRangePicker} />
      <PopupDescription {...popup} onClose={hidePopup} />
      <SharedDrawer />
      <AlertDialog />
      <Snackbar />
    </>
  );
}
