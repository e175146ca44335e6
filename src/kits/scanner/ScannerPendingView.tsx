import {StyleSheet} from 'react-native';
import {Center} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

/** Stands in for a camera that isn't ready. */
export const ScannerPendingView = () => (
  <Center style={styles.dark}>
    <Text type={TextType.HEADER} color={OvColors.White} fontWeight="bold">
      Waiting...
    </Text>
  </Center>
);

const styles = StyleSheet.create({dark: {backgroundColor: 'black'}});
