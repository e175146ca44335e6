import dayjs from 'dayjs';
import {getBaseURL} from '@/runtime/net';
import {getSellerData} from '@/runtime/stores';
import {downloadAndTell} from '@/ui/files';

/** The claims of the last 30 days, as a workbook. */
export function downloadReport(): Promise<void> {
  const today = dayjs();
  const query = new URLSearchParams({
    start_date: today.subtract(30, 'day').format('YYYY-MM-DD'),
    end_date: today.format('YYYY-MM-DD'),
    requested_by: getSellerData()?.profile?.email_id ?? '',
    file_format: 'EXCEL',
  });
  return downloadAndTell({
    url: `${getBaseURL()}/napi?uriPath=payments-rest/downloadClaimReport&${query}`,
    name: 'claim_report.xlsx',
    text: 'Report downloading...',
  });
}
