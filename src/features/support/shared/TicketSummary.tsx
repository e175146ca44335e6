import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {IncidentLine, type SupportIssue} from '@/kits/conversation';
import {formatMoment} from '@/ui/format';
import {AttachmentIcon} from '@/ui/icons';
import {PressableColumn, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors, OvTextColor} from '@/ui/theme';
import {TicketStatusBadge} from './TicketStatusBadge';

interface TicketSummaryProps {
  issue: SupportIssue;
  hasAttachment?: boolean;
  /** The seller has just answered it. */
  replied?: boolean;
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
  hasAttachment = false,
  replied = false,
  showUpdated = true,
  onPress,
  onTicketIdCopy,
  style,
}: TicketSummaryProps) {
  const topics = [category?.issueType, category?.subCategory?.issueType].filter(Boolean);
  return (
    <PressableColumn spacing={4} style={[styles.card, style]} onPress={onPress}>
      <Row justify="space-between" spacing={8}>
        <Row justify="flex-start" flex={1} wrap="wrap" spacing={8}>
          {displayStatus && <TicketStatusBadge type={displayStatus} />}
          {replied && <TicketStatusBadge type="SELLER_REPLIED" />}
        </Row>
        <Row>
          {hasAttachment && <AttachmentIcon size={16} />}
          {showUpdated && <Text type={TextType.CAPTION}>{formatMoment(lastUpdatedDate)}</Text>}
        </Row>
      </Row>
      <Text style={styles.subject}>{subject}</Text>
      <IncidentLine date={createdDate} ids={[issueId]} onCopy={onTicketIdCopy} />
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
  topics: {fontSize: 10, lineHeight: 16},
});
