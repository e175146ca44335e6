import {
  Image,
  type ImageProps,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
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
  const {tintColor, resizeMode: _fits, ...place} = StyleSheet.flatten(box);
  return (
    // Until it comes, and when it never does, a drawing has no size of its own.
    <View {...(rest as ViewProps)} style={place as ViewStyle}>
      <SvgUri
        uri={address}
        // On phones it has the size that it is told, whatever its style says.
        width={place.width as number}
        height={place.height as number}
        {...(tintColor && {fill: tintColor})}
        onError={leaveOut}
      />
    </View>
  );
}
Picture.displayName = 'ImageIcon';

export const ImageIcon = WithPress(Picture, ({height = 24}) => ({hitSlop: slopFor(height)}));
