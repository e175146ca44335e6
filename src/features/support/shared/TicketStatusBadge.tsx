/*
 * Turns a status key into a coloured badge; a key missing from the table is shown as it stands,
 * without a tone.
 */
import {StyleSheet} from 'react-native';
import {StatusBadge} from '@/ui/display';
import {getTicketBadgeTone, getTicketBadgeValue} from './statuses';

export const TicketStatusBadge = ({type}: {type: string}) => (
  <StatusBadge style={[styles.badge, getTicketBadgeTone(type)]}>
    <StatusBadge.Text>{getTicketBadgeValue(type)}</StatusBadge.Text>
  </StatusBadge>
);

const styles = StyleSheet.create({badge: {flexShrink: 1, paddingHorizontal: 4}});
