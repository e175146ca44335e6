import {envConfig} from '@/runtime/config';
import {urlParser} from '@/runtime/links';
import {MakeRequest, type Optional} from '@/runtime/net';

type PaymentConfig = Optional<{key: string; value: string}>[];

/** Says where the marketplace's payment page is. */
export const fetchMPPSConfig = () =>
  MakeRequest<PaymentConfig | null>({
    path: 'configuration/app/GALVORA',
    params: {key: 'payment_link'},
  });

/** The page of one payment; nothing where others could read along. */
export function getPaymentAddress(config: PaymentConfig | null, clientRefId?: string) {
  const link = config?.find(({key}) => key === 'payment_link')?.value ?? '';
  const {protocol, origin} = urlParser.parse(link);
  const isSafe = protocol === 'https:' || (origin && origin === envConfig.DASHBOARD_ORIGIN);
  return isSafe && clientRefId
    ? `${link}#mppayment/payment?clientRefId=${encodeURIComponent(clientRefId)}`
    : undefined;
}
