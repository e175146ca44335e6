import {DateRangePicker} from '../dates/DateRangePicker';
import {DateTimePicker} from '../dates/DateTimePicker';
import {useDateRangePicker} from '../dates/useDateRangePicker';
import {useDateTimePicker} from '../dates/useDateTimePicker';
import {AlertDialog} from './AlertDialog';
import {useHelperViewEvents} from './helperViewEvents';
import {ModalDrawer} from './ModalDrawer';
import {PopupDescription} from './PopupDescription';
import {Snackbar} from './Snackbar';
import {useSnackbarState} from './snackbarState';
import {useDrawer} from './useDrawer';
import {usePopupDescription} from './usePopupDescription';

/** Draws what `useHelperViews` asks for. The app's root mounts it once. */
export function HelperViews() {
  const [dateTimePicker] = useDateTimePicker();
  const [dateRangePicker, {hide: hideDateRangePicker}] = useDateRangePicker();
  const [popup, {hide: hidePopup}] = usePopupDescription();
  const [drawer, drawerActions] = useDrawer();
  const [snackbar, snackbarActions] = useSnackbarState();
  useHelperViewEvents('showBottomDrawer', drawerActions.show);
  useHelperViewEvents('hideBottomDrawer', drawerActions.hide);
  useHelperViewEvents('showSnackbar', snackbarActions.show);
  useHelperViewEvents('hideSnackbar', snackbarActions.hide);

  return (
    <>
      <DateTimePicker {...dateTimePicker} />
      <DateRangePicker {...dateRangePicker} onClose={hideDateRangePicker} />
      <PopupDescription {...popup} onClose={hidePopup} />
      <ModalDrawer
        isActive={drawer.visible}
        DrawerComponent={drawer.component}
        closeDrawer={() => {
          drawerActions.hide();
          drawer.onDismiss?.();
        }}
      />
      <Snackbar visible={snackbar.visible} {...snackbar.data} />
      <AlertDialog />
    </>
  );
}
