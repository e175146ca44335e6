import dayjs from 'dayjs';
import {StyleSheet} from 'react-native';
import {CardLayout, DividerComponent, ISSUE_STATUS, StatusBadge} from '@/ui/display';
import {capitalizeSnakeCase, formatAgo, formatDay, formatMoment, nameAndValue} from '@/ui/format';
import {Row, WithPress} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {type ApprovalRequest} from './approvalRequest';

const badgeTypes: Partial<Record<string, ISSUE_STATUS>> = {
  'In Processing': ISSUE_STATUS.WARN,
  Approved: ISSUE_STATUS.SUCCESS,
  Disapproved: ISSUE_STATUS.FAILURE,
  Expired: ISSUE_STATUS.FAILURE,
};

interface ApprovalCardProps {
  request: ApprovalRequest;
  /** Tells all that there is to know, in full length. */
  isDetailed?: boolean;
}

/** An application in short. */
function RequestCard({request, isDetailed = false}: ApprovalCardProps) {
  'use no memo'; // Time passes also where the application stays as it was.
  const {requestId, title, description, labels, warnings, info, data, updatedAt} = request;
  const expiry = expiryText(request.expiryAt);
  const oneLine = isDetailed ? {} : ({numberOfLines: 1, ellipsizeMode: 'tail'} as const);
  return (
    <CardLayout style={styles.card}>
      <Row spacing={8}>
        <Row wrap="wrap" spacing={8} flex={1}>
          {labels?.map(label => (
            <StatusBadge key={label} type={badgeTypes[label]} style={styles.label}>
              {label}
            </StatusBadge>
          ))}
        </Row>
        {!isDetailed && updatedAt ? (
          <Text type={TextType.CAPTION}>{formatAgo(updatedAt)}</Text>
        ) : null}
      </Row>
      <Text type={TextType.SUBHEAD}>{title}</Text>
      <Text>{capitalizeSnakeCase(description ?? '')}</Text>
      <Text>{`Request ID: ${requestId}`}</Text>
      {warnings?.length || expiry || isDetailed ? <DividerComponent /> : null}
      {expiry ? <Text>{expiry}</Text> : null}
      {warnings?.map(warning => (
        <Text key={warning} type={TextType.ERROR} {...oneLine}>
          {warning}
        </Text>
      ))}
      {isDetailed ? data?.map((note, position) => <Note key={position} {...note} />) : null}
      {info?.map(({default_value}, position) => (
        <Text key={position} numberOfLines={1} ellipsizeMode="tail">
          {default_value?.[0]?.value}
        </Text>
      ))}
    </CardLayout>
  );
}
RequestCard.displayName = 'ApprovalCard';

export const ApprovalCard = WithPress(RequestCard);

type NoteProps = NonNullable<ApprovalRequest['data']>[number];

function Note({type, title, default_value}: NoteProps) {
  const value = default_value?.[0]?.value ?? '';
  switch (type) {
    case 'TEXTFIELD':
      return <Text>{nameAndValue(title, value)}</Text>;
    case 'DATE_FIELD':
      return <Text>{nameAndValue(title, formatMoment(value))}</Text>;
    case 'WARNING':
      return <Text type={TextType.ERROR}>{value}</Text>;
    case 'INFO':
      return <Text>{value}</Text>;
    default:
      return null;
  }
}

/** Nothing while an approval holds for two months or more. */
function expiryText(expiryAt?: string | null) {
  if (!expiryAt) return '';
  const expiry = dayjs(expiryAt);
  const day = formatDay(expiry);
  if (expiry.isBefore(dayjs())) return `The approval expired on ${day}`;
  return expiry.diff(dayjs(), 'month') < 2 ? `The approval expires on ${day}` : '';
}

const styles = StyleSheet.create({card: {gap: 4}, label: {flexShrink: 1}});
