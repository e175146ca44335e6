import {StyleSheet} from 'react-native';
import {TextLoader} from '@/ui/display';
import {Text, type TextProps} from '@/ui/text';

/** A text, or a grey bar in its line while it is not known. */
export const TextOrBar = ({isKnown, ...text}: TextProps & {isKnown: boolean}) =>
  isKnown ? <Text {...text} /> : <TextLoader style={styles.bar} />;

const styles = StyleSheet.create({bar: {height: 12, marginVertical: 4}});
