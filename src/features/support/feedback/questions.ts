import {type Optional} from '@/runtime/net';

type TicketQuestion = Optional<{
  id: number;
  statement: string;
  answerType: string;
  optionType: string;
  options: {id: number; statement: string}[];
}>;

export type TicketQuestionMapping = Optional<{
  sequence: number;
  optional: boolean;
  question: TicketQuestion;
}>;

/** What the seller gives: a number of stars, "Yes" or "No", or words. */
export type Given = string;

type Answer = {optionIds: string[]} | {text: string};

/** How a question is put; nothing for a kind that the app has no control for. */
export function kindOf({answerType, optionType}: TicketQuestion) {
  if (answerType === 'TEXT') return 'text';
  if (answerType !== 'SINGLE') return undefined;
  return optionType === 'STAR' ? 'stars' : 'thumbs';
}

/** Questionnaires also put their best and worst as "Yes" and "No". */
const wordsForStars: Record<Given, string> = {1: 'no', 5: 'yes'};

/** What is sent for it; nothing when the question has no such answer. */
export function toAnswer(question: TicketQuestion, given: Given): Answer | undefined {
  const kind = kindOf(question);
  if (kind === 'text' || question.optionType === 'TEXT') return {text: given};
  const names = [given.toLowerCase(), kind === 'stars' && wordsForStars[given]];
  const option = question.options?.find(({statement}) => names.includes(statement.toLowerCase()));
  return option && {optionIds: [String(option.id)]};
}

/** In the order in which they are asked. */
export const inSequence = (mappings: readonly TicketQuestionMapping[]) =>
  [...mappings].sort((one, other) => (one.sequence ?? 0) - (other.sequence ?? 0));
