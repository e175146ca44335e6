import {Image, type ImageProps, type ImageStyle, type StyleProp} from 'react-native';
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
  if (!source) {
    return null;
  }
  const box: StyleProp<ImageStyle> = [{width, height, resizeMode: 'contain'}, style];
  const address = addressOf(source);
  return address?.endsWith('.svg') ? (
    <SvgUri uri={address} width={width} height={height} style={box} onError={leaveOut} />
  ) : (
    <Image {...rest} source={source} style={box} />
  );
}
Picture.displayName = 'ImageIcon';

export const ImageIcon = WithPress(Picture, ({height = 24}) => ({hitSlop: slopFor(height)}));
