import dayjs from 'dayjs';
import {readMoment} from '@/ui/format';
import {extractTextFromHTML} from '@/ui/html';
import {type IssueThread} from './records';

/** What the seller typed, for a message that is read as HTML. */
export const toHtml = (text: string): string =>
  text
    .replaceAll('&', '&amp;')
    .replaceAll('<', '&lt;')
    .replaceAll('>', '&gt;')
    .replaceAll('\n', '<br>');

/** Tells what has come in since this moment. The clocks of phone and server may differ by minutes. */
export function sinceNow() {
  const start = dayjs().subtract(5, 'minutes');
  return ({createdDate}: {createdDate?: string | null}) => readMoment(createdDate).isAfter(start);
}

export type Message = Pick<IssueThread, 'text' | 'createdBy' | 'createdDate'>;

/**
 * Before a message is sent: what it gives tells whether a conversation has it. Of those that are there
 * `already`, one may say the same, as all do that only bring a file.
 */
export function lookOutFor({text}: Pick<Message, 'text'>, already?: Message[] | null) {
  const isNew = sinceNow();
  const words = extractTextFromHTML(text ?? '');
  const countIn = (threads?: Message[] | null) =>
    (threads ?? []).filter(
      thread =>
        thread.createdBy === 'SELLER' &&
        isNew(thread) &&
        extractTextFromHTML(thread.text ?? '') === words,
    ).length;
  const before = countIn(already);
  return (threads?: Message[] | null): boolean => countIn(threads) > before;
}
