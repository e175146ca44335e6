import {StyleSheet} from 'react-native';
import {Checkbox} from '@/ui/icons';
import {Column, PressableRow} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {useTheme} from '@/ui/theme';

interface NotificationTypeToggleProps {
  active: boolean;
  title: string;
  description: string;
  onToggle: (active: boolean) => void;
}

export function NotificationTypeToggle({
  active,
  title,
  description,
  onToggle,
}: NotificationTypeToggleProps) {
  const [{theme}] = useTheme();
  return (
    <PressableRow
      role="checkbox"
      aria-checked={active}
      aria-label={title}
      justify="space-between"
      style={styles.row}
      onPress={() => onToggle(!active)}>
      <Column style={styles.texts}>
        <Text type={TextType.SUBHEAD} fontWeight="bold">
          {title}
        </Text>
        <Text color={theme.core.secondary}>{description}</Text>
      </Column>
      <Checkbox selected={active} />
    </PressableRow>
  );
}

const styles = StyleSheet.create({row: {paddingVertical: 12}, texts: {maxWidth: '80%'}});
