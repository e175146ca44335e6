import {type ReactElement, useEffect, useEffectEvent, useState} from 'react';
import {askForCamera, type CameraPermission} from '@/platform/cameraPermission';
import {afterInteractions} from '@/platform/idle';
import {openPhoneSettings} from '@/platform/settings';
import {showToast} from '@/ui/overlays';
import {OvColors} from '@/ui/theme';
import {ImageDrawerLayout} from './ImageDrawerLayout';

/** The drawer of the screen that holds the camera. */
export interface DrawerActions {
  show: (content: ReactElement) => void;
}

interface CameraPermissionRequest {
  /** Why the camera is needed. */
  message: string;
  /** The same, said where only the phone's settings can help. */
  settingsTitle?: string;
  drawerActions: DrawerActions;
  onDenied: () => void;
  /** The seller is in the phone's settings. */
  onClose: () => void;
}

/** Asks for the camera when its screen has come in, and leads to the phone's settings if need be. */
export function useCameraPermission({
  message,
  settingsTitle = message,
  drawerActions,
  onDenied,
  onClose,
}: CameraPermissionRequest): boolean {
  const [isGranted, setGranted] = useState(false);

  const openSettings = async () => {
    await openPhoneSettings();
    onClose();
  };
  const answers: Record<CameraPermission, () => void> = {
    granted: () => setGranted(true),
    denied() {
      showToast(message);
      onDenied();
    },
    blocked: () =>
      drawerActions.show(
        <ImageDrawerLayout
          title={settingsTitle}
          buttons={[
            {
              title: 'Go to settings',
              fullWidth: true,
              color: OvColors.Blue,
              onPress: () => void openSettings(),
            },
          ]}
          onCancel={onDenied}
        />,
      ),
  };

  const request = useEffectEvent(() =>
    askForCamera({title: 'Permission to use camera', message, button: 'OK'}),
  );
  const answer = useEffectEvent((permission: CameraPermission) => answers[permission]());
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
  return isGranted;
}
