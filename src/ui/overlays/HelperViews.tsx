import {DateRangePicker} from '../dates/DateRangePicker';
import {DateTimePicker} from '../dates/DateTimePicker';
import {useDateRangePicker} from '../dates/useDateRangePicker';
import {useDateTimePicker} from '../dates/useDateTimePicker';
import {AlertDialog} from './AlertDialog';
import {useHelperViewEvents} from './helperViewEvents';
import {ModalDrawer} from './ModalDrawer';
import {PopupDescription} from './PopupDescription';
import {Snackbar} from './Snackbar';
import {useDrawer} from './useDrawer';
import {usePopupDescription} from './usePopupDescription';

/** Draws the overlays that any code can open, and the app's messages. The root mounts it once. */
export function HelperViews() {
  const [dateTimePicker] = useDateTimePicker();
  const [dateRangePicker, {hide: hideDateRangePicker}] = useDateRangePicker();
  const [popup, {hide: hidePopup}] = usePopupDescription();
  const [drawer, drawerActions] = useDrawer();
  useHelperViewEvents('showBottomDrawer', drawerActions.show);
  useHelperViewEvents('hideBottomDrawer', drawerActions.hide);

  return (
    <>
      <DateTimePicker {...dateTimePicker} />
      <DateRangePicker {...dateRangePicker} onClose={hideDateRangePicker} />
      <PopupDescription {...popup} onClose={hidePopup} />
      <ModalDrawer
        isActive={drawer.visible}
        DrawerComponent={drawer.component}
        fills={drawer.fills}
        closeDrawer={() => {
          drawerActions.hide();
          drawer.onDismiss?.();
        }}
      />
      <AlertDialog />
      <Snackbar />
    </>
  );
}
