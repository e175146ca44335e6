import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';
import {formatMoment} from '@/ui/format';
import {CalendarIcon, createIcon} from '@/ui/icons';
import {receipt} from '@/ui/icons/drawings/receipt';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

const TicketIcon = createIcon('TicketIcon', {
  path: receipt,
  fill: ({color}) => color || OvColors.Gray6,
});

interface IncidentLineProps {
  /** When it began. */
  date?: string | null;
  /** Each can be copied by a long press, which `onCopy` hears of. */
  ids: (string | null | undefined)[];
  onCopy?: () => void;
}

/** Date and ids of a ticket or claim, at the foot of its card. */
export function IncidentLine({date, ids, onCopy}: IncidentLineProps) {
  const since = formatMoment(date);
  return (
    <Row justify="flex-start" wrap="wrap">
      {since ? (
        <Row spacing={6}>
          <CalendarIcon size={16} color={OvColors.Gray6} />
          <Text type={TextType.CAPTION}>{since}</Text>
        </Row>
      ) : null}
      {ids.filter(Boolean).map((id, index) => (
        <Fragment key={id}>
          {(since || index > 0) && <View style={styles.dot} />}
          <Row spacing={6}>
            <TicketIcon size={16} />
            <Text selectable type={TextType.CAPTION} onLongPress={onCopy}>
              {id}
            </Text>
          </Row>
        </Fragment>
      ))}
    </Row>
  );
}

const styles = StyleSheet.create({
  dot: {
    width: 5,
    height: 5,
    marginHorizontal: 8,
    borderRadius: 2.5,
    backgroundColor: OvColors.Gray3,
  },
});
