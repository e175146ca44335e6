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

/** Messages that a conversation has already. None of the lists has to be complete. */
export type KnownMessages = readonly (readonly Message[] | null | undefined)[];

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

/** For a seller who sends it again, though support has it or may have it. */
export const askToRepeat = (what: string) => (hasArrived: boolean) =>
  `Your ${what} ${hasArrived ? 'has' : 'may have'} reached support already. Send it once more?`;

/** What the conversation had when a message went out. */
interface Before {
  /** In ISO form. */
  since: string;
  /** Messages since then that say the same. */
  count: number;
}

/**
 * For a message that support is not to have twice; `read` asks for the conversation. Of those that are
 * `known` one may say the same, as all do that only bring a file.
 */
export function saidOnce(
  said: Said,
  read: () => Promise<Talk | null | undefined>,
  known: KnownMessages = [],
  isRetry = false,
) {
  const countIn = (since: string, threads?: readonly Message[] | null) =>
    messagesLike(said, threads).filter(({createdDate}) => readMoment(createdDate).isAfter(since))
      .length;
  return {
    async look(): Promise<Before> {
      // The clocks of phone and server may differ by minutes.
      const since = dayjs().subtract(5, 'minutes').toISOString();
      return {since, count: Math.max(0, ...known.map(threads => countIn(since, threads)))};
    },
    async isDone({since, count}: Before) {
      const talk = await read();
      return !!talk && countIn(since, talk.threads) > count && hasFiles(said, talk);
    },
    question: askToRepeat('reply'),
    isRetry,
    isSilent: true,
  };
}
