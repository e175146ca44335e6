import {formatMoment} from '@/ui/format';
import {Column, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface DateCardProps {
  startDate: number | null;
  endDate: number | null;
}

/** When an offer runs, in the phone's time. A date that is not known has no line. */
export const DateCard = ({startDate, endDate}: DateCardProps) => (
  <Column spacing={4}>
    <DateLine label="Starts On:" date={startDate} />
    <DateLine label="Ends On:" date={endDate} />
  </Column>
);

const DateLine = ({label, date}: {label: string; date: number | null}) =>
  date === null ? null : (
    <Row wrap="wrap" spacing={4}>
      <Text type={TextType.CAPTION} color={OvColors.BlackLight}>
        {label}
      </Text>
      <Text type={TextType.CAPTION}>{formatMoment(date)}</Text>
    </Row>
  );
