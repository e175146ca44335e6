import {StyleSheet} from 'react-native';
import {ThinDivider} from '@/ui/display';
import {CloseIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {OverlayTitle} from '@/ui/overlays';
import {OvColors} from '@/ui/theme';

interface DrawerHeaderProps {
  title: string;
  onClose: () => void;
}

export const DrawerHeader = ({title, onClose}: DrawerHeaderProps) => (
  <>
    <Row justify="space-between">
      <OverlayTitle fontWeight="600">{title}</OverlayTitle>
      <CloseIcon color={OvColors.BlackMedium} hitSlop={12} onPress={onClose} />
    </Row>
    <ThinDivider style={styles.divider} />
  </>
);

const styles = StyleSheet.create({divider: {marginVertical: 8, opacity: 1}});
