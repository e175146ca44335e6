import {StyleSheet, View} from 'react-native';
import Svg, {Defs, LinearGradient, Path, Rect, Stop} from 'react-native-svg';
import {Photo} from '@/ui/display';
import {Row} from '@/ui/layout';
import {getFormattedImageUrl} from './getFormattedImageUrl';

/** Two pictures, one behind the other, and a sign that there are more. */
export const ImageContainerCircular = ({
  urls: [first, second, third],
}: {
  urls: readonly string[];
}) => (
  <Row>
    {[first, second].map(
      (address, index) =>
        !!address && (
          <Photo
            key={index}
            source={{uri: getFormattedImageUrl(address)}}
            style={[styles.circle, behind(index)]}
          />
        ),
    )}
    {!!third && (
      <View style={[styles.circle, behind(2)]}>
        <MoreImages />
      </View>
    )}
  </Row>
);

const behind = (index: number) => index > 0 && {marginLeft: -15, zIndex: -index};

const MoreImages = () => (
  <Svg width="100%" height="100%" viewBox="0 0 55 55">
    <Defs>
      <LinearGradient id="fade" x2="0" y2="1">
        <Stop offset="0" stopColor="#FFFFFF" stopOpacity="0" />
        <Stop offset="1" stopColor="#CCCCCC" />
      </LinearGradient>
    </Defs>
    <Rect width="55" height="55" fill="url(#fade)" />
    <Path d="M25 18.5v18l9-9z" fill="#4F4F4F" />
  </Svg>
);

const styles = StyleSheet.create({
  circle: {
    width: 55,
    height: 55,
    borderRadius: 55,
    borderWidth: 1,
    borderColor: '#E9E9E9',
    overflow: 'hidden',
  },
});
