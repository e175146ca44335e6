import {useState} from 'react';
import {Image, type ImageProps, StyleSheet} from 'react-native';
import {OvColors} from '../theme/colours';

/** A picture from the network. Until it comes, and where it never does, its place can be seen. */
export function Photo({style, ...rest}: Omit<ImageProps, 'onLoad'>) {
  const [isThere, setThere] = useState(false);
  return (
    <Image {...rest} style={[style, !isThere && styles.place]} onLoad={() => setThere(true)} />
  );
}

const styles = StyleSheet.create({place: {backgroundColor: OvColors.GrayBackground}});
