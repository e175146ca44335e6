import {type PickedDocument} from '@/platform/documentPicker';

/** A file that the seller picked, to go with a claim, a ticket or a form. */
export type Attachment = PickedDocument;

export const ONE_MB = 1_024_000;

const UNITS = ['B', 'kB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB'];

function sizeText(bytes: number): string {
  if (bytes < 1) return `${bytes} B`;
  const step = Math.min(Math.floor(Math.log10(bytes) / 3), UNITS.length - 1);
  return `${Number((bytes / 1000 ** step).toPrecision(3))} ${UNITS[step]}`;
}

export const isDownloadableFile = (name: string): boolean => /\.(pdf|jpg|png)$/.test(name);

/** What keeps an attachment from being sent, a line each; the empty text when nothing does. */
export async function validateAttachment(
  {name, size}: Pick<Attachment, 'name' | 'size'>,
  limit: number,
  limitText = sizeText(limit),
): Promise<string> {
  const problems = [
    size > limit && `Attachment size must NOT be more than ${limitText}`,
    !name.includes('.') &&
      "Unsupported filename. Your filename must include a name and an extension. For ex: 'report.pdf'",
  ];
  return problems.filter(Boolean).join('\n');
}

/** The back-end takes names with one dot only. */
export function fixAttachmentName(attachment: {name: string}): void {
  const parts = attachment.name.split('.');
  const extension = parts.pop();
  if (parts.length > 1) attachment.name = `${parts.join('_')}.${extension}`;
}
