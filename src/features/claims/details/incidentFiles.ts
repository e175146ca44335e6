import {getBaseURL} from '@/runtime/net';
import {getSellerData} from '@/runtime/stores';
import {downloadAndTell} from '@/ui/files';
import {type Incident, type IncidentFile} from './requests.types';
import {targets, tracker} from './targets';

/** Where a picture is shown from; nothing for other files. */
export function pictureAddress(
  {id, fileName}: IncidentFile,
  referenceNumber: string,
): string | undefined {
  if (!fileName || !/\.(jpe?g|png|gif)$/i.test(fileName)) return undefined;
  const query = new URLSearchParams({
    sellerId: getSellerData()?.seller_id ?? '',
    referenceNumber,
    attachmentId: id,
    filename: fileName,
    issueType: 'TVG',
    flow: 'GA',
  });
  return `${getBaseURL()}/napi?uriPath=case-manager/get-attachment&${query}`;
}

export function downloadFile({id, fileName}: IncidentFile, referenceNumber: string): Promise<void> {
  const name = fileName ?? '';
  tracker.target(targets.THREAD_ATTACHMENT).action('DOWNLOAD');
  const [issue, file, fileNamed] = [referenceNumber, id, name].map(encodeURIComponent);
  return downloadAndTell({
    url: `${getBaseURL()}/support/issues/${issue}/attachments/${file}/fileName/${fileNamed}`,
    name,
  });
}

/**
 * A file came with the message of its very moment. One that fits none stands under the last message:
 * nothing that was sent may be out of reach.
 */
export function filesOf({threads, attachments}: Incident, index: number): IncidentFile[] {
  const moments = (threads ?? []).map(({createdDate}) => createdDate);
  const isLast = index === moments.length - 1;
  return (attachments ?? []).filter(
    ({createdDate}) => createdDate === moments[index] || (isLast && !moments.includes(createdDate)),
  );
}
