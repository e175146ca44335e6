import {StyleSheet, View} from 'react-native';
import {Text} from '@/ui/text';
import {OvTextColor} from '@/ui/theme';

/** What the marketplace says of an approval, on the colour that goes with it. */
export const StatusMessages = ({texts, color}: {texts: string[]; color: string}) => (
  <View role="status" style={[styles.box, {backgroundColor: color}]}>
    {texts.map((text, index) => (
      <Text key={index} color={OvTextColor.BlackPrimary}>
        {text}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({box: {gap: 8, padding: 12, borderRadius: 4}});
