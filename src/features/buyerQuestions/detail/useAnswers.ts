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
const keptAs = (id: string) => `answer/${id}`;

function written(text: string) {
  const isTooLong = text.length > LONGEST_ANSWER;
  const problem = isTooLong ? 'Keep your answer short' : undefined;
  return {text, problem, mustChange: isTooLong, isEditing: true};
}

function draftIn(drafts: Drafts, {questionDetail: {id, answerDetails}}: BuyerQuestion): Draft {
  const kept = unsavedWork.of(keptAs(id));
  const given = answerDetails?.[0]?.text ?? '';
  return drafts[id] ?? {given, text: given, ...(kept && written(kept))};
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
    if (text && text !== draftOf(question).given) unsavedWork.keep(name, text);
    else unsavedWork.forget(name);
    change(question, written(text));
  };

  /** True once the server has the answer. */
  const submit = async (question: BuyerQuestion): Promise<boolean> => {
    const {id} = question.questionDetail;
    const {text} = draftOf(question);
    if (!text) {
      change(question, {problem: 'Enter an answer.', mustChange: true});
      return false;
    }
    let isSent = false;
    await run(id, async () => {
      change(question, {problem: undefined});
      const {error} = await send(question, text);
      if (error) {
        const problem = error.message || 'Something went wrong!';
        return change(question, {problem, mustChange: isRefusal(error)});
      }
      isSent = true;
      unsavedWork.forget(keptAs(id));
      change(question, {given: text, isSent, isEditing: false});
    });
    return isSent;
  };

  const edit = (question: BuyerQuestion) => change(question, {isEditing: true});
  return {draftOf, type, submit, edit};
}
