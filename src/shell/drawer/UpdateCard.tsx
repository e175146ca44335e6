import {Platform, StyleSheet} from 'react-native';
import {openStorePage} from '@/runtime/links';
import {PressableColumn} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {orvantaPalette} from '@/ui/theme';

const store = Platform.OS === 'ios' ? 'App store' : 'Play store';

export const UpdateCard = () => (
  <PressableColumn spacing={4} style={styles.card} onPress={openStorePage}>
    <Text>{`A new version of Orvanta Stallwick is available on the ${store}`}</Text>
    <Text type={TextType.CAPTION} color={orvantaPalette.BLUE_DARK} fontWeight="bold">
      UPDATE NOW
    </Text>
  </PressableColumn>
);

const styles = StyleSheet.create({
  card: {padding: 12, backgroundColor: orvantaPalette.YELLOW_LIGHT},
});
