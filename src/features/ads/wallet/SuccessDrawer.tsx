import {DottedDivider} from '@/ui/display';
import {RemoteImages, rupees, shortRupees} from '@/ui/format';
import {DrawerContent, ImageRow} from '@/ui/overlays';
import {LineItem} from '../shared/LineItem';

interface SuccessProps {
  title: string;
  /** What was added, or is left where it came from. */
  label: string;
  value: string;
}

const Success = ({title, ...sum}: SuccessProps) => (
  <DrawerContent title={title}>
    <ImageRow source={{uri: RemoteImages.WALLET_TOPUP_SUCCESS}} size={112} />
    <DottedDivider />
    <LineItem {...sum} />
  </DrawerContent>
);

export const PAID = 'Wallet Topup via NetBanking was Successful!';
export const MOVED = 'Wallet top up successful!';

/** The bank may have booked an earlier payment than the latest. */
export const WalletTopupPGSuccess = ({amount}: {amount: number}) => (
  <Success title={PAID} label="Added" value={rupees(amount)} />
);

/** Without a figure when nobody knew the balance before. */
export const WalletTopupFromCODSuccess = ({remainingBalance}: {remainingBalance?: number}) => (
  <Success title={MOVED} label="Remaining COD Balance" value={shortRupees(remainingBalance)} />
);
