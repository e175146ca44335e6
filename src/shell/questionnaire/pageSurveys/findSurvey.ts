import {graphQLClient} from '@/runtime/graphql';
import {getSellerData} from '@/runtime/stores';
import {GET_FEEDBACK_CONFIG} from './requests';
import {type PageSurvey} from './requests.types';

/**
 * Where answers lead, by the id of the question: to one question whatever the answer, or by the id of
 * the chosen option. Questions without a rule are followed by the next one.
 */
export type QuestionOrderMap = Record<string, string | Record<string, string | number> | null>;

/** A page's route and its survey, which the server knows by either name. */
export interface ConfiguredSurvey extends PageSurvey {
  questionOrderMap: QuestionOrderMap | null;
}

/** What is asked on a page. The server is asked once a session; without a seller it would refuse. */
export async function findSurvey(page: string): Promise<ConfiguredSurvey | undefined> {
  if (!getSellerData()) return undefined;
  const {data} = await graphQLClient.query({query: GET_FEEDBACK_CONFIG});
  const {appFeedbackList, questionOrderMap = null} = data?.getFeedbackConfig ?? {};
  const survey = appFeedbackList?.find(entry => entry.page === page);
  return survey && {...survey, questionOrderMap: questionOrderMap as QuestionOrderMap | null};
}
