import {useNavigation} from '@react-navigation/native';
import {type AdsScreens, type ScreenProps} from '@/routes';
import {TitledPage, useSwipeBack} from '@/ui/page';
import {PaymentPage} from './PaymentPage';
import {getPaymentURL, paymentOutcome} from './paymentOutcome';

/** Where the seller pays by net banking. */
export function WalletTopupPGScreen({route}: ScreenProps<AdsScreens['PLAWalletTopupPG']>) {
  const {redirectUrl, onRedirect, onFailure, onCancel, onReturn} = route.params;
  const navigation = useNavigation();
  const url = getPaymentURL(redirectUrl);

  useSwipeBack({enabled: false});
  const leave = (tell: () => void) => {
    // While the screen closes, a second way out must not close the wallet.
    if (!navigation.isFocused()) return;
    navigation.goBack();
    tell();
  };
  const endsAt = (address: string) => {
    const outcome = paymentOutcome(address);
    if (!outcome) return false;
    leave(outcome.isPaid ? onRedirect : () => onFailure(outcome.message));
    return true;
  };
  return (
    <TitledPage
      title="Orvanta Payments"
      mayLeave={() => {
        leave(onCancel);
        return false;
      }}>
      {url && <PaymentPage url={url} endsAt={endsAt} onReturn={() => leave(onReturn)} />}
    </TitledPage>
  );
}
