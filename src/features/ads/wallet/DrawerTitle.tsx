import {StyleSheet} from 'react-native';
import {ChevronLeft} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {TitleText} from '@/ui/overlays';
import {OvColors} from '@/ui/theme';

/** Of a drawer that follows another one, with the way back to that. */
export const DrawerTitle = ({children, onBack}: {children: string; onBack: () => void}) => (
  <Row spacing={8} style={styles.title}>
    <ChevronLeft accessibilityLabel="Go Back" color={OvColors.Gray4} onPress={onBack} />
    <TitleText>{children}</TitleText>
  </Row>
);

const styles = StyleSheet.create({title: {marginBottom: 12}});
