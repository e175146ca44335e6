import {Image, type ImageProps, type ImageStyle, type StyleProp, StyleSheet} from 'react-native';
import {SvgUri} from 'react-native-svg';
import {slopFor} from '../layout/Touchable';
import {WithPress} from '../layout/WithPress';

interface ImageIconProps extends Omit<ImageProps, 'source' | 'width' | 'height'> {
  source?: ImageProps['source'];
  width?: number;
  height?: number;
}

const addressOf = (source: ImageProps['source']) =>
  typeof source === 'object' && 'uri' in source ? source.uri : undefined;

/** The place of a picture that can't be had stays empty. */
const leaveOut = () => {};

function Picture({source, style, width = 24, height = 24, ...rest}: ImageIconProps) {
  if (!source) return null;
  const box: StyleProp<ImageStyle> = [{width, height, resizeMode: 'contain'}, style];
  const address = addressOf(source);
  if (!address?.endsWith('.svg')) return <Image {...rest} source={source} style={box} />;
  // On phones a drawing has the size that it is told, whatever its style says.
  const {width: drawnWidth, height: drawnHeight, tintColor} = StyleSheet.flatten(box);
  return (
    <SvgUri
      uri={address}
      width={drawnWidth as number}
      height={drawnHeight as number}
      {...(tintColor && {fill: tintColor})}
      style={box}
      onError={leaveOut}
    />
  );
}
Picture.displayName = 'ImageIcon';

export const ImageIcon = WithPress(Picture, ({height = 24}) => ({hitSlop: slopFor(height)}));
