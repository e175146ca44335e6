/*
 * Shows a full page with a live camera and a shutter button, and reports the outcome through
 * onEnd. The permission comes first: until it is granted a pending view stands in for the camera,
 * and there is no shutter. A photo ends the page with its data; going back, a denial or closing
 * the settings drawer ends it with nothing. The page does not hide itself, so the caller has to
 * remove it in onEnd.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {SafeAreaProvider, SafeAreaView} from 'react-native-safe-area-context';
import {ScannerPendingView, useCameraPermission} from '@/kits/scanner';
import {type PickedDocument} from '@/platform/documentPicker';
import {PhotoCamera, type PhotoCameraHandle} from '@/platform/PhotoCamera';
import {Touchable} from '@/ui/layout';
import {NavbarLayoutWrapper, useBackIcon} from '@/ui/page';
import {OvColors} from '@/ui/theme';
import {CameraIcon} from './CameraIcon';

export type Photo = Pick<PickedDocument, 'uri' | 'type'>;

interface CameraPageProps {
  title: string;
  /** Why the camera is needed. */
  reason: string;
  /** Hears of nothing when the seller leaves without a photo. */
  onEnd: (photo?: Photo) => void;
}

/** Takes one photo. */
export function CameraPage({title, reason, onEnd}: CameraPageProps) {
  // Null until the permission is granted and the camera is mounted.
  const camera = useRef<PhotoCameraHandle>(null);
  const BackIcon = useBackIcon();
  // Calls onEnd without arguments, so that whatever a press handler passes is not taken for a
  // photo.
  const leave = () => onEnd();
  const {isGranted, settingsDrawer} = useCameraPermission({
    message: reason,
    settingsTitle: 'Provide permission to use Camera for taking pictures',
    onDenied: leave,
    onClose: leave,
  });

  const takePhoto = async () => {
    // A missing camera and a failed shot both give undefined. The page then stays open, and the
    // seller can press again.
    const photo = await camera.current?.takePhoto().catch(() => undefined);
    if (photo) onEnd(photo);
  };
  return (
    <SafeAreaProvider>
      <SafeAreaView edges={['top']} style={styles.page}>
        <NavbarLayoutWrapper title={title} BackIcon={BackIcon} onBackPress={leave} />
        <View style={styles.body}>
          {isGranted ? <PhotoCamera ref={camera} /> : <ScannerPendingView />}
          {isGranted && (
            <SafeAreaView edges={['bottom']} pointerEvents="box-none" style={styles.controls}>
              <Touchable
                aria-label="Take the photo"
                onPress={() => void takePhoto()}
                style={styles.shutter}>
                <CameraIcon size={32} />
              </Touchable>
            </SafeAreaView>
          )}
        </View>
        {settingsDrawer}
      </SafeAreaView>
    </SafeAreaProvider>
  );
}

/**
 * The radius of 32 is half of 64, which makes the shutter round.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: OvColors.White},
  body: {flex: 1, backgroundColor: 'black'},
  controls: {position: 'absolute', bottom: 0, alignSelf: 'center'},
  shutter: {
    width: 64,
    height: 64,
    marginBottom: 100,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: OvColors.White,
  },
});
