import {StyleSheet, View} from 'react-native';
import {Text, TextType} from '@/ui/text';

/** What is wrong, in a strip across its container. */
export const Warning = ({message}: {message: string}) => (
  <View role="alert" style={styles.strip}>
    <Text type={TextType.CAPTION} style={styles.words}>
      {message}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  strip: {
    minHeight: 28,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 12,
    padding: 4,
    backgroundColor: '#fffabb',
  },
  // Dark enough to be read on the yellow.
  words: {color: '#b3261e', fontWeight: '500', textAlign: 'center'},
});
