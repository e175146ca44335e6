import {StyleSheet, View} from 'react-native';
import {OvColors} from '@/ui/theme';

export const Separator = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: {height: 1, width: '92%', alignSelf: 'center', backgroundColor: OvColors.Gray},
});
