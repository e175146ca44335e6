import {StyleSheet, View} from 'react-native';
import {type Theme, useTheme} from '@/ui/theme';

/** Stands in for banners and alerts that are loading. */
export function StripLoader({height}: {height: number}) {
  const [{style}] = useTheme(styles);
  return <View aria-busy style={[style.strip, {height}]} />;
}

const styles = ({input}: Theme) =>
  StyleSheet.create({strip: {backgroundColor: input.primaryDisabled}});
