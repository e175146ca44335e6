import {apiPath, MakeRequest} from '@/runtime/net';

export const flagQuestionFetcher = (questionId: string, isBookmarked: boolean) =>
  MakeRequest({
    method: 'post',
    changes: 'questions',
    path: apiPath`/buyersQuestions/bookmark/${questionId}/${String(isBookmarked)}`,
  });
