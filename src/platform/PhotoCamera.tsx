import {CameraView} from 'expo-camera';
import {type Ref, useImperativeHandle, useRef} from 'react';
import {StyleSheet} from 'react-native';
import {type PickedDocument} from './documentPicker';

export interface PhotoCameraHandle {
  /** Nothing while the camera isn't ready. */
  takePhoto: () => Promise<Pick<PickedDocument, 'uri' | 'type'> | undefined>;
}

/** The back camera's picture, to take photos of. Needs the permission. */
export function PhotoCamera({ref}: {ref: Ref<PhotoCameraHandle>}) {
  const camera = useRef<CameraView>(null);
  const isReady = useRef(false);
  useImperativeHandle(ref, () => ({
    async takePhoto() {
      if (!isReady.current) return undefined;
      const photo = await camera.current?.takePictureAsync({quality: 0.5});
      return photo && {uri: photo.uri, type: photo.format === 'png' ? 'image/png' : 'image/jpeg'};
    },
  }));
  return (
    <CameraView
      ref={camera}
      facing="back"
      mute
      onCameraReady={() => (isReady.current = true)}
      style={StyleSheet.absoluteFill}
    />
  );
}
