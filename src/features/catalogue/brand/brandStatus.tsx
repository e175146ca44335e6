import {type ReactElement} from 'react';
import {CheckCircle, ErrorIcon, InfoIcon} from '@/ui/icons';
import {OvColors} from '@/ui/theme';

interface Look {
  color: string;
  /** Stands in the field, beside the brand. */
  icon: ReactElement;
}

export const negative: Look = {
  color: OvColors.CoralBackground,
  icon: <ErrorIcon color={OvColors.CoralDark} />,
};
const positive: Look = {color: OvColors.GreenLight, icon: <CheckCircle size={20} />};
const info: Look = {
  color: `${OvColors.YellowLight}7f`,
  icon: <InfoIcon color={OvColors.CoralDark} />,
};

interface BrandStatus extends Look {
  /** Said where the marketplace gives no reason. */
  message: string;
}

const statuses: Readonly<Record<string, BrandStatus | undefined>> = {
  APPROVED: {...positive, message: 'You can start selling under this brand.'},
  DISAPPROVED: {...negative, message: 'You are not allowed to sell this brand.'},
  APPROVAL_REQD: {...negative, message: 'You will need a brand approval'},
  APPROVAL_PENDING: {
    ...info,
    message: 'Your brand is in approval process. Please wait till it is approved',
  },
};

export const brandStatusOf = (status?: string | null): BrandStatus =>
  statuses[status ?? ''] ?? {...info, message: 'You cannot sell this brand right now.'};
