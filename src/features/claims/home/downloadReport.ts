import dayjs from 'dayjs';
import {getBaseURL} from '@/runtime/net';
import {getSellerData} from '@/runtime/stores';
import {downloadAndTell} from '@/ui/files';
import {getDateString} from '@/ui/format';

/** The claims of the last 30 days, as a workbook. */
export function downloadReport(): Promise<void> {
  const today = dayjs();
  const query = new URLSearchParams({
    start_date: getDateString(today.subtract(30, 'day')),
    end_date: getDateString(today),
    requested_by: getSellerData()?.profile?.email_id ?? '',
    file_format: 'EXCEL',
  });
  return downloadAndTell({
    url: `${getBaseURL()}/napi?uriPath=payments-rest/downloadClaimReport&${query}`,
    name: 'claim_report.xlsx',
    text: 'Report downloading...',
  });
}
