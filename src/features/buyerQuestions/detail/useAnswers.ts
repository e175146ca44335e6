import {useRef, useState} from 'react';
import {type BuyerQuestion} from '../shared/records';

export const LONGEST_ANSWER = 200;

/** What the seller has typed, and what became of it. */
export interface Draft {
  text: string;
  /** Why it can't be sent as it is. */
  problem?: string;
  isSending?: boolean;
  /** It was sent in this visit. */
  isSent?: boolean;
  /** An answer given earlier can be changed. */
  isEditing?: boolean;
}

type Drafts = Readonly<Record<string, Draft | undefined>>;

const draftIn = (drafts: Drafts, {questionDetail: {id, answerDetails}}: BuyerQuestion): Draft =>
  drafts[id] ?? {text: answerDetails?.[0]?.text ?? ''};

/** The answers by question, so that none is lost when the seller looks at another one. */
export function useAnswers(
  send: (question: BuyerQuestion, text: string) => Promise<string | void>,
) {
  const [drafts, setDrafts] = useState<Drafts>({});
  const draftOf = (question: BuyerQuestion) => draftIn(drafts, question);
  /** By the ids of their questions: a second tap may come before the first has been drawn. */
  const underWay = useRef(new Set<string>());

  const change = (question: BuyerQuestion, changes: Partial<Draft>) =>
    setDrafts(all => ({
      ...all,
      [question.questionDetail.id]: {...draftIn(all, question), ...changes},
    }));

  const type = (question: BuyerQuestion, text: string) => {
    const problem = text.length > LONGEST_ANSWER ? 'Keep your answer short' : undefined;
    change(question, {text, problem, isEditing: true});
  };

  /** True once the server has the answer. */
  const submit = async (question: BuyerQuestion): Promise<boolean> => {
    const {id} = question.questionDetail;
    const {text} = draftOf(question);
    if (underWay.current.has(id)) return false;
    if (!text) {
      change(question, {problem: 'Enter an answer.'});
      return false;
    }
    underWay.current.add(id);
    change(question, {isSending: true});
    const problem = (await send(question, text)) ?? undefined;
    underWay.current.delete(id);
    change(question, {
      isSending: false,
      problem,
      ...(!problem && {isSent: true, isEditing: false}),
    });
    return !problem;
  };

  const edit = (question: BuyerQuestion) => change(question, {isEditing: true});
  return {draftOf, type, submit, edit};
}
