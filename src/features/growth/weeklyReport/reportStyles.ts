import {StyleSheet} from 'react-native';
import {OvColors} from '@/ui/theme';

export const reportStyles = StyleSheet.create({
  card: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: OvColors.InnerBorder,
  },
});
