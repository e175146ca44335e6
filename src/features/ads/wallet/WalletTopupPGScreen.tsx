import {type AdsScreens, type ScreenProps} from '@/routes';
import {useInFront} from '@/runtime/renewal';
import {useClose} from '@/shell/navigation';
import {TitledPage, useSwipeBack} from '@/ui/page';
import {hasPaymentArrived} from './bankPayment';
import {PaymentPage} from './PaymentPage';
import {getPaymentURL, paymentEndAt} from './paymentEnd';

/** Where the seller pays by net banking. */
export default function WalletTopupPGScreen({route}: ScreenProps<AdsScreens['PLAWalletTopupPG']>) {
  const {redirectUrl, onEnd} = route.params;
  const close = useClose();
  const url = getPaymentURL(redirectUrl);

  useSwipeBack({enabled: false});
  // A bank's own app, or a browser's other tab, tells nothing of what the seller did there.
  useInFront(async () => {
    if (await hasPaymentArrived()) close(() => onEnd({isPaid: true}));
  });
  const endsAt = (address: string) => {
    const end = paymentEndAt(address);
    if (end) close(() => onEnd(end));
    return !!end;
  };
  return (
    <TitledPage
      title="Orvanta Payments"
      mayLeave={() => {
        close(() => onEnd({isPaid: false}));
        return false;
      }}>
      {url && <PaymentPage url={url} endsAt={endsAt} />}
    </TitledPage>
  );
}
