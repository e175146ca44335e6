/*
 * Lays out a title, the success picture and one labelled sum; everything but the title is spread
 * into LineItem, so `label` and `value` must keep its prop names.
 */
import {DottedDivider} from '@/ui/display';
import {RemoteImages} from '@/ui/format';
import {DrawerContent, ImageRow} from '@/ui/overlays';
import {LineItem} from '../shared/LineItem';

interface TopUpSuccessProps {
  title: string;
  /** What was added, or is left where it came from. */
  label: string;
  value: string;
}

export const TopUpSuccess = ({title, ...sum}: TopUpSuccessProps) => (
  <DrawerContent title={title}>
    <ImageRow source={{uri: RemoteImages.WALLET_TOPUP_SUCCESS}} size={112} />
    <DottedDivider />
    <LineItem {...sum} />
  </DrawerContent>
);
