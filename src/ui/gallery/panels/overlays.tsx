/*
 * Opens every kind of overlay from buttons: dialogs, drawers, centred and top boxes, a modal page,
 * alerts, toasts and popups. The large ones share a single state that holds the name of the open
 * one, and each compares that name with its own. A second group opens an overlay and a snackbar
 * together, to show that the message leaves the overlay's buttons free. Alerts and Popups stand
 * apart, since they are opened by calls and not by this state.
 */
import {useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import serverErrorPicture from '@/assets/images/app/img_error_500.png';
import {Button} from '../../buttons/Button';
import {alert, confirm} from '../../overlays/alert';
import {Dialog} from '../../overlays/Dialog';
import {DrawerContent, ImageRow, MessageRow} from '../../overlays/drawerContent';
import {ErrorDialog} from '../../overlays/ErrorDialog';
import {ModalDrawer} from '../../overlays/ModalDrawer';
import {ModalWrapper} from '../../overlays/ModalWrapper';
import {OverlayWrapper} from '../../overlays/OverlayWrapper';
import {ServerError} from '../../overlays/ServerError';
import {snackbar, type SnackbarData} from '../../overlays/snackbar';
import {showToast} from '../../overlays/toast';
import {useHelperViews} from '../../overlays/useHelperViews';
import {ValuePickerDrawer} from '../../overlays/ValuePickerDrawer';
import {Text} from '../../text/Text';
import {OvColors} from '../../theme/colours';
import {Sample} from '../Sample';

const lines = (count: number) => Array.from({length: count}, (_, line) => `Line ${line + 1}`);

/**
 * With 60 lines the padding alone takes 60 × 16 = 960, enough to make the high drawer scroll on a
 * usual phone.
 */
const Lines = ({count}: {count: number}) =>
  lines(count).map(line => (
    <Text key={line} style={styles.line}>
      {line}
    </Text>
  ));

/**
 * Forty lines joined into one long text, with the ellipsis off, so that the strip grows tall and
 * has the best chance of covering something.
 */
const message: SnackbarData = {
  text: lines(40).join(', '),
  error: null,
  disableEllipsis: true,
  action: {title: 'Try again', onPress() {}},
};

/** Each opens with its button: only one shows at a time. */
export function OverlaysPanel() {
  // The name of the open overlay, or undefined for none. The names are plain strings: one that
  // differs between a button and its overlay still compiles, but the button then opens nothing.
  const [open, setOpen] = useState<string>();
  // Shared by every way out, so Cancel, Logout, OK, retry and confirm all just close.
  const close = () => setOpen(undefined);
  // Passed straight to map; the name is key, label and the value put into state.
  const opener = (name: string) => (
    <Button key={name} variant="outline" onPress={() => setOpen(name)}>
      {name}
    </Button>
  );
  // One overlay of each kind. title labels the button, while overlay must match a name compared
  // below.
  const told = [
    {title: 'Told in a dialog', overlay: 'Server error'},
    {title: 'in a drawer', overlay: 'Value picker'},
    {title: 'on a page', overlay: 'Modal page'},
  ];
  // The overlays stay in the tree all the time and are switched by visible or isActive. Setting
  // another name therefore hides one and shows the next in the same render.
  return (
    <>
      <Sample title="Dialogs" inRow>
        {['Confirm', 'Error', 'Server error'].map(opener)}
      </Sample>
      <Sample title="Overlays" inRow>
        {['Short drawer', 'High drawer', 'Value picker', 'Centre', 'Top', 'Modal page'].map(opener)}
      </Sample>
      <Sample title="A message leaves every button free" inRow>
        {told.map(({title, overlay}) => (
          <Button
            key={title}
            variant="outline"
            onPress={() => {
              // Both happen in one press. React renders the new state after the handler returns,
              // so show is called before the overlay is on screen.
              setOpen(overlay);
              snackbar.show(message);
            }}>
            {title}
          </Button>
        ))}
      </Sample>
      <Alerts />
      <Popups />

      <Dialog visible={open === 'Confirm'} onDismiss={close}>
        <Dialog.Title>Are you sure you want to logout?</Dialog.Title>
        <Dialog.Buttons
          buttons={[
            {title: 'Cancel', onPress: close},
            {title: 'Logout', onPress: close},
          ]}
        />
      </Dialog>
      <ErrorDialog
        visible={open === 'Error'}
        onDismiss={close}
        title="Oops! Something went wrong"
        msg="Please try again later."
        imgSrc={serverErrorPicture}
        buttons={[{title: 'OK', onPress: close}]}
      />
      <ServerError visible={open === 'Server error'} onHide={close} onRetry={close} />

      <ModalDrawer
        isActive={open === 'Short drawer'}
        closeDrawer={close}
        DrawerComponent={
          <DrawerContent title="Order packed">
            <ImageRow source={serverErrorPicture} />
            <MessageRow>Hand it over before 5 PM today.</MessageRow>
          </DrawerContent>
        }
      />
      <ModalDrawer
        isActive={open === 'High drawer'}
        closeDrawer={close}
        DrawerComponent={
          <ScrollView>
            <Lines count={60} />
          </ScrollView>
        }
      />
      <ModalDrawer
        isActive={open === 'Value picker'}
        closeDrawer={close}
        DrawerComponent={
          <ValuePickerDrawer title="Pick a reason" onCancel={close} onConfirm={close}>
            <Lines count={3} />
          </ValuePickerDrawer>
        }
      />
      <OverlayWrapper
        visible={open === 'Centre'}
        onDismiss={close}
        containerStyle={[styles.box, styles.centred]}>
        <Lines count={3} />
      </OverlayWrapper>
      <OverlayWrapper
        visible={open === 'Top'}
        overlayType="top"
        swipeDirectionToDismiss={['up']}
        onDismiss={close}
        containerStyle={styles.box}>
        <Lines count={3} />
      </OverlayWrapper>
      <ModalWrapper visible={open === 'Modal page'} headerTitle="Help" onDismiss={close}>
        <Lines count={3} />
      </ModalWrapper>
    </>
  );
}

/**
 * These need no state: alert and showToast are plain calls, and confirm hands back its answer as a
 * promise.
 */
const Alerts = () => (
  <Sample title="The phone's own, and the app's in a browser" inRow>
    <Button onPress={() => alert('Settings Applied', 'Restart the app to use them.')}>Alert</Button>
    <Button
      onPress={async () => {
        // The handler waits here until the question is answered; a truthy answer ends in
        // 'Discarded', anything else in 'Kept'.
        const discards = await confirm({title: 'Discard your changes?', confirm: 'Discard'});
        showToast(discards ? 'Discarded' : 'Kept');
      }}>
      Confirm
    </Button>
    <Button onPress={() => showToast('Failed to download Label')}>Toast</Button>
  </Sample>
);

/**
 * Shows the same description at two anchors, one at the top and one at the bottom of a tall area,
 * so that the popup has room on different sides. collapsable={false} keeps each anchor View in the
 * native tree on Android, where a View that only wraps others may be dropped and could not be
 * measured.
 */
function Popups() {
  const {popupDescription} = useHelperViews();
  const first = useRef<View>(null);
  const last = useRef<View>(null);
  // The ref objects are passed on, not their current, which is still null during the first render
  // and filled by the time of a press.
  const popups = [
    {title: 'Popup below its anchor', targetRef: first},
    {title: 'Popup above its anchor', targetRef: last},
  ];
  return (
    <View style={styles.popups}>
      {popups.map(({title, targetRef}) => (
        <View key={title} ref={targetRef} collapsable={false}>
          <Button
            variant="text"
            onPress={() =>
              popupDescription.show({targetRef, description: 'The price that the buyer pays.'})
            }>
            {title}
          </Button>
        </View>
      ))}
    </View>
  );
}

/**
 * In popups, the height of 420 with space-between drives the two anchors apart, and flex-start
 * keeps each as narrow as its button. centred adds a margin that holds the box off the screen
 * edges.
 */
const styles = StyleSheet.create({
  line: {padding: 8},
  box: {padding: 16, backgroundColor: OvColors.White},
  centred: {margin: 24},
  popups: {height: 420, justifyContent: 'space-between', alignItems: 'flex-start'},
});
