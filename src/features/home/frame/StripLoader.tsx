import {StyleSheet, View} from 'react-native';
import {type Theme, useTheme} from '@/ui/theme';

/** Stands in for banners and alerts that are loading. */
export function StripLoader() {
  const [{style}] = useTheme(styles);
  return <View aria-busy style={style.strip} />;
}

const styles = ({input}: Theme) =>
  StyleSheet.create({strip: {height: 130, backgroundColor: input.primaryDisabled}});
