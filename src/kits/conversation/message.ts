import dayjs from 'dayjs';
import {type Optional} from '@/runtime/net';
import {readMoment} from '@/ui/format';
import {extractTextFromHTML} from '@/ui/html';
import {type IssueAttachment, type IssueThread} from './records';

/** What the seller typed, for a message that is read as HTML. */
export const toHtml = (text: string): string =>
  text
    .replaceAll('&', '&amp;')
    .replaceAll('<', '&lt;')
    .replaceAll('>', '&gt;')
    .replaceAll('\n', '<br>');

export type Message = Pick<IssueThread, 'text' | 'createdBy' | 'createdDate'>;

/** What the seller says to support. */
interface Said {
  text?: string | null;
  files: readonly {fileName?: string | null}[];
}

export interface Sending {
  /** Messages that the conversation has already. None of the lists has to be complete. */
  known?: readonly (readonly Message[] | null | undefined)[];
  /** The seller has just read that it failed. */
  isRetry?: boolean;
}

/** A ticket, or the talk about a claim. */
type Talk = Optional<{
  threads: Message[];
  /** Every file, whichever message it came with. */
  attachments: Pick<IssueAttachment, 'fileName' | 'name'>[];
}>;

const messagesLike = ({text}: Said, threads?: readonly Message[] | null) => {
  const words = extractTextFromHTML(text ?? '');
  return (threads ?? []).filter(
    thread => thread.createdBy === 'SELLER' && extractTextFromHTML(thread.text ?? '') === words,
  );
};

const hasFiles = ({files}: Said, {attachments}: Talk) =>
  files.every(({fileName}) =>
    attachments?.some(file => file.fileName === fileName || file.name === fileName),
  );

/** Whether support has it. */
export const isIn = (talk: Talk, said: Said): boolean =>
  messagesLike(said, talk.threads).length > 0 && hasFiles(said, talk);

/** More than this of it fills the question. */
const LONG = 60;

/** For a seller who sends another, though support has the one with these words or may have it. */
export function askToRepeat(what: string, words: string, hasArrived: boolean): string {
  const start = words.length > LONG ? `${words.slice(0, LONG).trim()}…` : words;
  const earlier = start ? `${what} “${start}”` : what;
  return `Your ${earlier} ${hasArrived ? 'has' : 'may have'} reached support already. Send another?`;
}

/** As it is sent. */
interface SentMessage {
  thread: {text?: string | null};
  attachments: Said['files'];
}

const saidIn = ({thread, attachments}: SentMessage): Said => ({
  text: thread.text,
  files: attachments,
});

/** What the conversation had when a message went out. */
interface Before {
  /** In ISO form. */
  since: string;
  /** Messages since then that say the same. */
  count: number;
}

/**
 * For a message that support is not to have twice; `read` asks for the conversation with that `id`. Of
 * those that are `known` one may say the same, as all do that only bring a file.
 */
export function saidOnce(
  id: string,
  message: SentMessage,
  read: () => Promise<Talk | null | undefined>,
  {known = [], isRetry}: Sending = {},
) {
  const countIn = (said: Said, since: string, threads?: readonly Message[] | null) =>
    messagesLike(said, threads).filter(({createdDate}) => readMoment(createdDate).isAfter(since))
      .length;
  return {
    name: `reply/${id}`,
    async look(): Promise<Before> {
      // The clocks of phone and server may differ by minutes.
      const since = dayjs().subtract(5, 'minutes').toISOString();
      const said = saidIn(message);
      return {since, count: Math.max(0, ...known.map(threads => countIn(said, since, threads)))};
    },
    async isDone({since, count}: Before, sent: SentMessage) {
      const talk = await read();
      const said = saidIn(sent);
      return !!talk && countIn(said, since, talk.threads) > count && hasFiles(said, talk);
    },
    question: (hasArrived: boolean, {thread, attachments}: SentMessage, isNewWish: boolean) =>
      !isNewWish &&
      askToRepeat(
        'reply',
        extractTextFromHTML(thread.text ?? '') ||
          attachments.map(({fileName}) => fileName).join(', '),
        hasArrived,
      ),
    isRetry,
    isSilent: true,
  };
}
