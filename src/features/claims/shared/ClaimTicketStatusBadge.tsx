import {type ReactNode} from 'react';
import {type ViewStyle} from 'react-native';
import {StatusBadge} from '@/ui/display';
import {orvantaPalette as palette} from '@/ui/theme';

const plain: ViewStyle = {
  alignSelf: 'flex-start',
  backgroundColor: palette.WHITE,
  borderColor: palette.GREY_MED,
};
const waiting = {backgroundColor: palette.ORANGE_LIGHT, borderColor: palette.ORANGE_MED};
const warning = {backgroundColor: palette.ORANGE_LIGHT, borderColor: palette.ORANGE_DARK};
const good = {backgroundColor: palette.GREEN_LIGHT, borderColor: palette.GREEN_MED};
const bad = {backgroundColor: palette.RED_LIGHT, borderColor: palette.RED_MED};

const looks: Record<string, ViewStyle> = {
  SELLER_PENDING: waiting,
  PROCESSING: waiting,
  APPROVED: good,
  REJECTED: bad,
  AUTO_CLOSE: bad,
  WARNING_1: warning,
  WARNING_2: warning,
  TVG_COOLOFF: warning,
  TVG_DISABLE: {backgroundColor: palette.RED_LIGHT, borderColor: palette.RED_DARK},
};

interface ClaimTicketStatusBadgeProps {
  /** How far a claim is, or how the marketplace looks at the seller's claims. */
  type: string;
  children: ReactNode;
}

export const ClaimTicketStatusBadge = ({type, children}: ClaimTicketStatusBadgeProps) => (
  <StatusBadge style={[plain, looks[type]]}>
    <StatusBadge.Text>{children}</StatusBadge.Text>
  </StatusBadge>
);
