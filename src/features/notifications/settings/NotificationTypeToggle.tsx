import {StyleSheet} from 'react-native';
import {Checkbox} from '@/ui/icons';
import {Column, PressableRow, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {useTheme} from '@/ui/theme';

interface NotificationTypeToggleProps {
  active: boolean;
  /** The server doesn't know of it yet. */
  busy: boolean;
  title: string;
  description: string;
  onToggle: (active: boolean) => void;
}

export function NotificationTypeToggle({
  active,
  busy,
  title,
  description,
  onToggle,
}: NotificationTypeToggleProps) {
  const [{theme}] = useTheme();
  return (
    <PressableRow
      role="checkbox"
      aria-checked={active}
      aria-busy={busy}
      aria-label={title}
      justify="space-between"
      style={styles.row}
      onPress={() => busy || onToggle(!active)}>
      <Column style={styles.texts}>
        <Text type={TextType.SUBHEAD} fontWeight="bold">
          {title}
        </Text>
        <Text color={theme.core.secondary}>{description}</Text>
      </Column>
      <Row style={busy && styles.busy}>
        <Checkbox selected={active} />
      </Row>
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  row: {paddingVertical: 12},
  texts: {maxWidth: '80%'},
  busy: {opacity: 0.4},
});
