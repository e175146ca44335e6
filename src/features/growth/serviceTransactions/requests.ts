import {gql} from '@/runtime/graphql';
import {getBaseURL} from '@/runtime/net';
import {downloadAndTell} from '@/ui/files';
import {getDateString} from '@/ui/format';
import {type MppaymentAppGetTxnHistoryDocument, type ServiceTxn} from './requests.types';

export const SERVICE_TXN_HISTORY: MppaymentAppGetTxnHistoryDocument = gql`
  query MPPAYMENT_APP_getTXNHistory {
    getServiceTxnHistory {
      payment_data_list {
        ...ServiceTxn
      }
    }
  }
  fragment ServiceTxn on GrowthServiceTxn {
    service_name
    total_amount
    transaction_status
    payment_date
    payment_instrument
    entity_id
    service_details
    invoice_status
  }
`;

export function downloadInvoice({entity_id, service_name, payment_date}: ServiceTxn) {
  const service = service_name ?? '';
  const date = getDateString(payment_date);
  const query = Object.entries({
    entity_id: entity_id ?? '',
    service_name: service,
    payment_date: date,
  })
    .map(pair => pair.map(encodeURIComponent).join('='))
    .join('&');
  return downloadAndTell({
    url: `${getBaseURL()}/napi?uriPath=payments-rest/downloadInvoice&${query}`,
    name: `Invoice_${service}_${date}.pdf`,
    text: 'Report downloading...',
  });
}
