import {MakeRequest, type Optional} from '@/runtime/net';

/** Questions of one status. */
export type QuestionFilter = Optional<{
  value: string;
  count: number;
  order: number | string;
}> & {key: string};

/** One kind of questions: a tab. */
export type QuestionType = Optional<{
  value: string;
  order: number | string;
  priorityEnabled: boolean;
  sellerBuyersQuestionList: QuestionFilter[];
}> & {key: string};

export const questionTypesWithCountFetcher = () =>
  MakeRequest<{metaData?: QuestionType[] | null}>({path: '/buyersQuestions/meta'});
