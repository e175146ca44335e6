import {useState} from 'react';
import {type RequestError, type RequestResult} from '@/runtime/net';
import {unsavedWork} from '@/runtime/stores';
import {useCardActions} from '@/ui/lists';
import {type BuyerQuestion} from '../shared/records';

export const LONGEST_ANSWER = 200;

/** What the seller has typed, and what became of it. */
interface Draft {
  text: string;
  /** The answer that the server has. */
  given: string;
  /** What it can have without being newer than the text: that one, and what was sent from here. */
  over: string[];
  /** Since when an earlier visit's text stands in the place of the given answer. */
  since?: number;
  /** Why it was not sent. */
  problem?: string;
  /** Empty or too long: nothing can be sent before the text has changed. */
  mustChange?: boolean;
  isSending?: boolean;
  /** It was sent in this visit. */
  isSent?: boolean;
  /** An answer given earlier can be changed. */
  isEditing?: boolean;
}

type Drafts = Readonly<Record<string, Draft | undefined>>;

/** Sellers go from question to question and come back: nobody is asked about half an answer, it is kept. */
const keptAs = (id: string) => `half an answer/${id}`;

function written(text: string) {
  const isTooLong = text.length > LONGEST_ANSWER;
  const problem = isTooLong ? 'Keep your answer short' : undefined;
  return {text, problem, mustChange: isTooLong, isEditing: true};
}

function keptFor(id: string, given: string): Partial<Draft> | undefined {
  const work = unsavedWork.of(keptAs(id));
  if (!work) return undefined;
  const {text, over} = JSON.parse(work) as Pick<Draft, 'text' | 'over'>;
  // An answer that the seller never saw is newer.
  if (text === given || !over.includes(given)) return undefined;
  return {...written(text), over, since: given ? unsavedWork.timeOf(keptAs(id)) : undefined};
}

function draftIn(drafts: Drafts, {questionDetail: {id, answerDetails}}: BuyerQuestion): Draft {
  const given = answerDetails?.[0]?.text ?? '';
  return drafts[id] ?? {text: given, given, over: [given], ...keptFor(id, given)};
}

/** The server has read the answer, and said no to it. */
const isRefusal = ({httpStatus = 0}: RequestError) => httpStatus >= 400 && httpStatus < 500;

/** The answers by question, so that none is lost when the seller looks at another one. */
export function useAnswers(
  send: (question: BuyerQuestion, text: string) => Promise<RequestResult<unknown>>,
) {
  const [drafts, setDrafts] = useState<Drafts>({});
  const {run, stateOf} = useCardActions();
  const draftOf = (question: BuyerQuestion): Draft => ({
    ...draftIn(drafts, question),
    isSending: stateOf(question.questionDetail.id) === 'busy',
  });

  const change = (question: BuyerQuestion, changes: Partial<Draft>) =>
    setDrafts(all => ({
      ...all,
      [question.questionDetail.id]: {...draftIn(all, question), ...changes},
    }));

  const type = (question: BuyerQuestion, text: string) => {
    const name = keptAs(question.questionDetail.id);
    const {given, over, since} = draftOf(question);
    if (text && text !== given) unsavedWork.keep(name, JSON.stringify({text, over}));
    else unsavedWork.forget(name);
    // What is typed now isn't of an earlier visit, though it is kept already.
    change(question, {...written(text), since: text === given ? undefined : since});
  };

  /** True once the server has the answer. */
  const submit = async (question: BuyerQuestion): Promise<boolean> => {
    const {id} = question.questionDetail;
    const {text, over} = draftOf(question);
    if (!text) {
      change(question, {problem: 'Enter an answer.', mustChange: true});
      return false;
    }
    let isSent = false;
    await run(id, async () => {
      change(question, {problem: undefined, over: [...over, text]});
      const {error} = await send(question, text);
      if (error) {
        const problem = error.message || 'Something went wrong!';
        return change(question, {problem, mustChange: isRefusal(error)});
      }
      isSent = true;
      unsavedWork.forget(keptAs(id));
      change(question, {given: text, isSent, isEditing: false, since: undefined});
    });
    return isSent;
  };

  const edit = (question: BuyerQuestion) => change(question, {isEditing: true});

  /** The given answer is back. */
  const giveUp = ({questionDetail: {id}}: BuyerQuestion) => {
    unsavedWork.forget(keptAs(id));
    setDrafts(all => ({...all, [id]: undefined}));
  };
  return {draftOf, type, submit, edit, giveUp};
}
