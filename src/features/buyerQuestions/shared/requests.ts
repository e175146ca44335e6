import {apiPath, MakeRequest} from '@/runtime/net';

export const flagQuestionFetcher = (questionId: string, isBookmarked: boolean) =>
  MakeRequest({
    method: 'post',
    path: apiPath`/buyersQuestions/bookmark/${questionId}/${String(isBookmarked)}`,
  });
