import {type ReactNode} from 'react';
import {StyleSheet, type ViewProps} from 'react-native';
import {LISTING_STATUS, LQS_GRADES} from '@/kits/listings';
import {ISSUE_STATUS, StatusBadge} from '@/ui/display';
import {CheckIcon} from '@/ui/icons';
import {Row, WithPress} from '@/ui/layout';
import {OvColors} from '@/ui/theme';

interface StatusLook {
  type: ISSUE_STATUS;
  text: string;
  /** Stands before the text. */
  mark?: ReactNode;
}

const blocked: StatusLook = {type: ISSUE_STATUS.FAILURE, text: 'Blocked', mark: '!!  '};

const statusLooks: Readonly<Record<string, StatusLook | undefined>> = {
  [LISTING_STATUS.ACTIVE]: {
    type: ISSUE_STATUS.SUCCESS,
    text: 'Active',
    mark: <CheckIcon size={14} color={OvColors.Black} />,
  },
  [LISTING_STATUS.INACTIVE]: {type: ISSUE_STATUS.WARN, text: 'Inactive', mark: '!  '},
  [LISTING_STATUS.ARCHIVED]: {type: ISSUE_STATUS.INFO, text: 'Archived', mark: '*  '},
  [LISTING_STATUS.READY_FOR_ACTIVATION]: {type: ISSUE_STATUS.WARN, text: 'Ready for Activation'},
  [LISTING_STATUS.INACTIVATED_BY_ORVANTA]: blocked,
  [LISTING_STATUS.BLOCKED]: blocked,
};

interface ListingStatusBadgeProps extends ViewProps {
  status?: string;
}

/** Nothing for a status that the app doesn't know. */
function Badge({status = '', style, ...rest}: ListingStatusBadgeProps) {
  const look = statusLooks[status];
  if (!look) return null;
  const {type, text, mark} = look;
  return (
    <StatusBadge {...rest} type={type} style={[styles.badge, style]}>
      <Row>
        {typeof mark === 'string' ? <StatusBadge.Text>{mark}</StatusBadge.Text> : mark}
        <StatusBadge.Text>{text}</StatusBadge.Text>
      </Row>
    </StatusBadge>
  );
}
Badge.displayName = 'ListingStatusBadge';

export const ListingStatusBadge = WithPress(Badge);

/** A grade of `LQS_GRADES`; any other text in the plain look. */
export const QualityBadge = ({grade}: {grade: string}) => (
  <StatusBadge type={LQS_GRADES[grade]?.badge}>
    <StatusBadge.Text>{grade}</StatusBadge.Text>
  </StatusBadge>
);

/** Says that the listing is in the badge programme. */
export const ProgrammeBadge = ({label}: {label: string}) => (
  <StatusBadge style={[styles.badge, styles.programme]}>
    <StatusBadge.Text>{label}</StatusBadge.Text>
  </StatusBadge>
);

const styles = StyleSheet.create({
  badge: {marginRight: 8},
  programme: {
    backgroundColor: 'rgba(52, 124, 255, 0.1)',
    borderColor: 'rgba(52, 124, 255, 0.2)',
  },
});
