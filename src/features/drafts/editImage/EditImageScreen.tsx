/*
 * Lets the seller work on one photo and then uploads it. usePhoto supplies the picture, EditImage
 * holds the turns and the crop box, and useUpload sends what cropPicture makes of them; both hooks
 * share one Sandbox. Whenever another photo is shown, turns, cut mark and box are reset together,
 * so edits made on one picture are not applied to the next. The exported screen mounts the editor
 * only when the route has params, because the hooks take their input from them.
 */
import {type ComponentType, useState} from 'react';
import {StyleSheet} from 'react-native';
import {useSharedValue} from 'react-native-reanimated';
import {RetryIcon} from '@/kits/attachments';
import {cropPicture, type Picture} from '@/platform/pictureEditor';
import {Sandbox} from '@/platform/pictureFolder';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {BackToList, useAppNavigator} from '@/shell/navigation';
import {type IconProps} from '@/ui/icons';
import {Row, Touchable} from '@/ui/layout';
import {Page, TitledPage, useKept, useUnsaved} from '@/ui/page';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {CircularProgress} from './CircularProgress';
import {turnBox, wholePicture} from './cropBoxes';
import {CropFrame} from './CropFrame';
import {RotateIcon, SendIcon} from './icons';
import {targets, tracker} from './targets';
import {usePhoto} from './usePhoto';
import {useUpload, type WantedPicture} from './useUpload';

/** One photo: chosen or taken, turned, cut and sent to where the screen before wants it. */
function EditImage(wanted: WantedPicture) {
  // The initializer makes one Sandbox for the whole mount. A new one at each render would set off
  // the cleanup in useUpload, which depends on it.
  const [sandbox] = useState(() => new Sandbox());
  const [turns, setTurns] = useState(0);
  // Dragging changes the shared box without a render, so this flag is what tells React that the
  // frame was touched.
  const [isCut, setCut] = useState(false);
  const box = useSharedValue(wholePicture);
  const {photo, isOwn, isLoading, choose} = usePhoto(sandbox, {
    imageURI: wanted.imageURI,
    kept: useKept<Picture>(wanted.name),
    onChange() {
      setTurns(0);
      setCut(false);
      box.set(wholePicture);
    },
  });
  // Four quarter turns bring the picture back: 4 % 4 is 0 and counts as untouched, 5 % 4 is 1 and
  // does not. A downloaded picture left as it came is not handed over as unsaved work.
  const isTouched = isOwn || isCut || turns % 4 !== 0;
  const {end} = useUnsaved({name: wanted.name, work: isTouched ? photo : undefined});
  const {isSending, progress, send} = useUpload(sandbox, wanted, end);

  // The box turns along to stay around the same part: left 0.1, top 0.2, right 0.5, bottom 0.6
  // becomes left 0.2, top 0.5, right 0.6, bottom 0.9.
  const rotate = () => {
    tracker.target(targets.ROTATE).click();
    setTurns(turns + 1);
    box.set(turnBox(box.get()));
  };
  const retake = () => {
    tracker.target(targets.RETAKE).click();
    choose();
  };
  const submit = () => {
    if (!photo) return;
    tracker.target(targets.IMAGE_UPLOAD).click();
    // Read once at the press, so that a retry cuts with the same box.
    const kept = box.get();
    void send(async () => sandbox.moveItHere(await cropPicture(photo, photo, turns, kept)));
  };

  return (
    <TitledPage title="Edit Image" exit="cross" request={{loading: isLoading}} style={styles.page}>
      {photo && <CropFrame picture={photo} turns={turns} box={box} onTouch={() => setCut(true)} />}
      <Page.Footer style={styles.bar}>
        <Row spacing={24}>
          <EditActionBtn
            label="Rotate"
            Icon={RotateIcon}
            disabled={!photo || isSending}
            onPress={rotate}
          />
          <EditActionBtn label="Retake" Icon={RetryIcon} disabled={isSending} onPress={retake} />
        </Row>
        {isSending ? (
          <CircularProgress size={48} label="Sending your photo" progress={progress} />
        ) : (
          <Touchable
            aria-label="Send"
            disabled={!photo}
            onPress={submit}
            style={[styles.send, !photo && styles.off]}>
            <SendIcon color={OvColors.White} />
          </Touchable>
        )}
      </Page.Footer>
    </TitledPage>
  );
}

interface EditActionBtnProps {
  label: string;
  Icon: ComponentType<IconProps>;
  disabled: boolean;
  onPress: () => void;
}

const EditActionBtn = ({label, Icon, disabled, onPress}: EditActionBtnProps) => (
  <Touchable
    aria-label={label}
    disabled={disabled}
    onPress={onPress}
    style={[styles.action, disabled && styles.off]}>
    <Icon color={OvColors.White} />
    <Text color={OvColors.White}>{label}</Text>
  </Touchable>
);

export default function EditImageScreen({
  route: {params},
}: ScreenProps<ListingsScreens['EditImage']>) {
  const [, {goToListings}] = useAppNavigator();
  if (!params) return <BackToList openList={() => goToListings({screen: 'ListingsSummary'})} />;
  return <EditImage {...params} />;
}

const styles = StyleSheet.create({
  page: {backgroundColor: 'black'},
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 'auto',
    padding: 12,
  },
  action: {minWidth: 44, alignItems: 'center', gap: 4},
  send: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: OvColors.Blue,
  },
  off: {opacity: 0.5},
});
