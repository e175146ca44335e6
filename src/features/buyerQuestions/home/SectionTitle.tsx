import {StyleSheet} from 'react-native';
import {Text} from '@/ui/text';
import {OvColors, OvTextColor} from '@/ui/theme';

export const SectionTitle = ({children}: {children: string}) => (
  <Text role="heading" color={OvTextColor.BlackPrimary} style={styles.title}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  title: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
  },
});
