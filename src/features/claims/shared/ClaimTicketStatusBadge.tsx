import {type ReactNode} from 'react';
import {type ViewStyle} from 'react-native';
import {StatusBadge} from '@/ui/display';
import {orvantaPalette as palette} from '@/ui/theme';

const waiting = {backgroundColor: palette.ORANGE_LIGHT, borderColor: palette.ORANGE_MED};
const good = {backgroundColor: palette.GREEN_LIGHT, borderColor: palette.GREEN_MED};
const bad = {backgroundColor: palette.RED_LIGHT, borderColor: palette.RED_MED};

const looks: Record<string, ViewStyle> = {
  SELLER_PENDING: waiting,
  PROCESSING: waiting,
  APPROVED: good,
  REJECTED: bad,
  AUTO_CLOSE: bad,
  WARNING_1: waiting,
  WARNING_2: waiting,
  TVG_COOLOFF: waiting,
  TVG_DISABLE: bad,
};

interface ClaimTicketStatusBadgeProps {
  /** How far a claim is, or how the marketplace looks at the seller's claims. */
  type: string;
  children: ReactNode;
}

export const ClaimTicketStatusBadge = ({type, children}: ClaimTicketStatusBadgeProps) => (
  <StatusBadge style={[{alignSelf: 'flex-start'}, looks[type]]}>
    <StatusBadge.Text>{children}</StatusBadge.Text>
  </StatusBadge>
);
