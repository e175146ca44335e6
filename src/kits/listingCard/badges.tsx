import {type ReactNode} from 'react';
import {StyleSheet, type ViewProps} from 'react-native';
import {isListingStatus, type ListingStatus, LQS_GRADES, statusText} from '@/kits/listings';
import {ISSUE_STATUS, StatusBadge} from '@/ui/display';
import {CheckIcon} from '@/ui/icons';
import {Row, WithPress} from '@/ui/layout';
import {OvColors} from '@/ui/theme';

interface StatusLook {
  type: ISSUE_STATUS;
  /** Stands before the text. */
  mark?: ReactNode;
}

const blocked: StatusLook = {type: ISSUE_STATUS.FAILURE, mark: '!!  '};

const statusLooks: Readonly<Record<ListingStatus, StatusLook>> = {
  ACTIVE: {type: ISSUE_STATUS.SUCCESS, mark: <CheckIcon size={14} color={OvColors.Black} />},
  INACTIVE: {type: ISSUE_STATUS.WARN, mark: '!  '},
  ARCHIVED: {type: ISSUE_STATUS.INFO, mark: '*  '},
  READY_FOR_ACTIVATION: {type: ISSUE_STATUS.WARN},
  INACTIVATED_BY_ORVANTA: blocked,
  BLOCKED: blocked,
};

interface ListingStatusBadgeProps extends ViewProps {
  status?: string;
}

/** Nothing for a status that the app doesn't know. */
function Badge({status = '', style, ...rest}: ListingStatusBadgeProps) {
  if (!isListingStatus(status)) return null;
  const {type, mark} = statusLooks[status];
  return (
    <StatusBadge {...rest} type={type} style={[styles.badge, style]}>
      <Row>
        {typeof mark === 'string' ? <StatusBadge.Text>{mark}</StatusBadge.Text> : mark}
        <StatusBadge.Text>{statusText[status]}</StatusBadge.Text>
      </Row>
    </StatusBadge>
  );
}
Badge.displayName = 'ListingStatusBadge';

export const ListingStatusBadge = WithPress(Badge);

/** A grade of `LQS_GRADES`; any other text in the plain look. */
export const QualityBadge = ({grade}: {grade: string}) => (
  <StatusBadge type={LQS_GRADES[grade]?.badge}>{grade}</StatusBadge>
);

/** Says that the listing is in the badge programme. */
export const ProgrammeBadge = ({label}: {label: string}) => (
  <StatusBadge style={[styles.badge, styles.programme]}>{label}</StatusBadge>
);

const styles = StyleSheet.create({
  badge: {marginRight: 8},
  programme: {
    backgroundColor: 'rgba(52, 124, 255, 0.1)',
    borderColor: 'rgba(52, 124, 255, 0.2)',
  },
});
