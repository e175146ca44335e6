import {useState} from 'react';
import {Animated, type ImageProps, type ImageSourcePropType, StyleSheet, View} from 'react-native';
import {useAnimatedFlag} from '@/ui/layout';

interface ProgressiveImageProps extends Omit<ImageProps, 'source'> {
  source: ImageSourcePropType;
  /** Is there sooner than the picture, and has its size. */
  thumbnailSource?: ImageSourcePropType;
}

/** A picture that comes in softly over a small, blurred one. */
export const ProgressiveImage = ({
  source,
  thumbnailSource,
  style,
  blurRadius = 1,
  ...rest
}: ProgressiveImageProps) => (
  <View style={styles.box}>
    {thumbnailSource && (
      <FadingImage {...rest} source={thumbnailSource} blurRadius={blurRadius} style={style} />
    )}
    <FadingImage
      {...rest}
      source={source}
      style={[thumbnailSource ? StyleSheet.absoluteFill : null, style]}
    />
  </View>
);

function FadingImage({style, ...rest}: ImageProps) {
  const [isLoaded, setLoaded] = useState(false);
  const opacity = useAnimatedFlag(isLoaded, {duration: 500});
  return <Animated.Image {...rest} onLoad={() => setLoaded(true)} style={[style, {opacity}]} />;
}

const styles = StyleSheet.create({box: {backgroundColor: '#e1e4e8'}});
