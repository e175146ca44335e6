import {StyleSheet} from 'react-native';
import {ImageIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {type Theme, useTheme} from '@/ui/theme';
import {type SystemAlert} from './requests.types';

interface AlertsCardProps {
  alert: SystemAlert;
  /** The carousel's dots lie over the lower edge. */
  hasDots: boolean;
}

export function AlertsCard({alert: {icon, text, type}, hasDots}: AlertsCardProps) {
  const [{style: looks}] = useTheme(alertLooks);
  return (
    <Row
      spacing={12}
      style={[
        styles.alert,
        looks[type as AlertType] ?? looks.CRITICAL,
        hasDots && styles.aboveDots,
      ]}>
      {icon && <ImageIcon source={{uri: icon}} width={16} height={16} />}
      <Text type={TextType.CAPTION} style={styles.text}>
        {text}
      </Text>
    </Row>
  );
}

type AlertType = 'SUCCESS' | 'WARNING' | 'CRITICAL';

/** An alert of an unknown type looks critical. */
const alertLooks = ({core, container, text}: Theme) =>
  StyleSheet.create({
    SUCCESS: {backgroundColor: core.success, borderBottomColor: text.success},
    WARNING: {backgroundColor: container.orangeLightBackground, borderBottomColor: text.warning},
    CRITICAL: {backgroundColor: container.redLightBackground, borderBottomColor: text.error},
  });

const styles = StyleSheet.create({
  alert: {flexGrow: 1, paddingVertical: 8, paddingHorizontal: 20, borderBottomWidth: 1},
  aboveDots: {paddingBottom: 32},
  text: {flex: 1},
});
