import {Image, type ImageProps} from 'expo-image';
import {StyleSheet} from 'react-native';

interface FullPictureProps extends Pick<ImageProps, 'contentFit'> {
  url: string | null | undefined;
}

/** Over the whole screen. */
export const FullPicture = ({url, contentFit = 'cover'}: FullPictureProps) => (
  <Image source={url} contentFit={contentFit} style={StyleSheet.absoluteFill} />
);
