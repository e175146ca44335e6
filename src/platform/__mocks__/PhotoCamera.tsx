import {type Ref, useImperativeHandle} from 'react';
import {View} from 'react-native';
import {type PhotoCameraHandle} from '../PhotoCamera';

/** Every photo is the same one. */
export function PhotoCamera({ref}: {ref: Ref<PhotoCameraHandle>}) {
  useImperativeHandle(ref, () => ({
    takePhoto: async () => ({uri: 'file:///cache/photo.jpg', type: 'image/jpeg'}),
  }));
  return <View testID="photo camera" />;
}
