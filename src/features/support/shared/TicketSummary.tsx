import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {type SupportIssue} from '@/kits/conversation';
import {formatDate} from '@/ui/dates';
import {AttachmentIcon, CalendarIcon, createIcon} from '@/ui/icons';
import {PressableColumn, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors, OvTextColor} from '@/ui/theme';
import {TicketStatusBadge} from './TicketStatusBadge';

const TicketIcon = createIcon('TicketIcon', {
  path: 'M3 6h18v4a2 2 0 0 0 0 4v4H3v-4a2 2 0 0 0 0-4zM13 8v2h2V8zm0 3v2h2v-2zm0 3v2h2v-2z',
  fill: ({color}) => color || OvColors.Gray5,
});

interface TicketSummaryProps {
  issue: SupportIssue;
  /** The seller has answered since the ticket was loaded. */
  replied?: boolean;
  hasAttachment?: boolean;
  showUpdated?: boolean;
  /** Without it the card is not pressable. */
  onPress?: () => void;
  /** Hears of a long press on the id, which lets the seller copy it. */
  onTicketIdCopy?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A ticket in a few lines: how far it is, what it is about, and when it began. */
export function TicketSummary({
  issue: {issueId, subject, displayStatus, createdDate, lastUpdatedDate, category},
  replied = false,
  hasAttachment = false,
  showUpdated = true,
  onPress,
  onTicketIdCopy,
  style,
}: TicketSummaryProps) {
  const topics = [category?.issueType, category?.subCategory?.issueType].filter(Boolean);
  return (
    <PressableColumn spacing={4} style={[styles.card, style]} onPress={onPress}>
      <Row justify="space-between" spacing={8}>
        <Row justify="flex-start" spacing={8} flex={1}>
          <TicketStatusBadge type={displayStatus ?? ''} />
          {replied && <TicketStatusBadge type="SELLER_REPLIED" />}
        </Row>
        <Row>
          {hasAttachment && <AttachmentIcon size={16} />}
          {showUpdated && <Text type={TextType.CAPTION}>{formatDate(lastUpdatedDate)}</Text>}
        </Row>
      </Row>
      <Text style={styles.subject}>{subject}</Text>
      <Row justify="flex-start" spacing={8} wrap="wrap">
        <Row spacing={4}>
          <CalendarIcon size={16} color={OvColors.Gray5} />
          <Text type={TextType.CAPTION}>{formatDate(createdDate)}</Text>
        </Row>
        <Row style={styles.dot} />
        <Row spacing={4}>
          <TicketIcon size={16} />
          <Text selectable type={TextType.CAPTION} onLongPress={onTicketIdCopy}>
            {issueId}
          </Text>
        </Row>
      </Row>
      <Text style={styles.topics}>{topics.join(' - ')}</Text>
    </PressableColumn>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: 12,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
    backgroundColor: OvColors.White,
  },
  subject: {fontSize: 16, lineHeight: 24, color: OvTextColor.BlackSolid},
  dot: {width: 5, height: 5, borderRadius: 2.5, backgroundColor: OvColors.Gray5},
  topics: {fontSize: 10, lineHeight: 16},
});
