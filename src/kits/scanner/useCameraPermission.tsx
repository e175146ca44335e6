import {useEffect, useEffectEvent, useState} from 'react';
import {askForCamera, type CameraPermission} from '@/platform/cameraPermission';
import {afterInteractions} from '@/platform/idle';
import {openPhoneSettings} from '@/platform/settings';
import {ModalDrawer, showToast} from '@/ui/overlays';
import {ImageDrawerLayout} from './ImageDrawerLayout';

interface CameraPermissionRequest {
  /** Why the camera is needed. */
  message: string;
  /** The same, said where only the phone's settings can help. */
  settingsTitle?: string;
  onDenied: () => void;
  /** The seller is in the phone's settings. */
  onClose: () => void;
}

/** Asks for the camera when its screen has come in, and leads to the phone's settings if need be. */
export function useCameraPermission({
  message,
  settingsTitle = message,
  onDenied,
  onClose,
}: CameraPermissionRequest) {
  const [permission, setPermission] = useState<CameraPermission>();

  const decline = () => {
    setPermission('denied');
    onDenied();
  };
  const openSettings = async () => {
    await openPhoneSettings();
    onClose();
  };
  const request = useEffectEvent(() =>
    askForCamera({title: 'Permission to use camera', message, button: 'OK'}),
  );
  const answer = useEffectEvent((given: CameraPermission) => {
    setPermission(given);
    if (given !== 'denied') return;
    showToast(message);
    onDenied();
  });
  useEffect(() => {
    // An answer that comes after the seller has left must not lead them anywhere.
    let isOpen = true;
    const begin = async () => {
      await afterInteractions();
      if (!isOpen) return;
      const permission = await request().catch(() => 'denied' as const);
      if (isOpen) answer(permission);
    };
    void begin();
    return () => {
      isOpen = false;
    };
  }, []);
  return {
    isGranted: permission === 'granted',
    /** To be drawn beside the camera. */
    settingsDrawer: (
      <ModalDrawer
        isActive={permission === 'blocked'}
        closeDrawer={decline}
        DrawerComponent={
          <ImageDrawerLayout
            title={settingsTitle}
            buttons={[
              {
                title: 'Go to settings',
                onPress: () => void openSettings(),
              },
            ]}
            onCancel={decline}
          />
        }
      />
    ),
  };
}
