import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {StatusBadge} from '@/ui/display';
import {getTicketBadgeTone, getTicketBadgeValue} from './statuses';

interface TicketStatusBadgeProps {
  type: string;
  style?: StyleProp<ViewStyle>;
}

export const TicketStatusBadge = ({type, style}: TicketStatusBadgeProps) => (
  <StatusBadge style={[styles.badge, getTicketBadgeTone(type), style]}>
    <StatusBadge.Text>{getTicketBadgeValue(type)}</StatusBadge.Text>
  </StatusBadge>
);

const styles = StyleSheet.create({
  badge: {flexShrink: 1, paddingHorizontal: 4},
});
