import {gql, type TypedDocumentNode} from '@apollo/client';
import {graphQLClient} from '@/runtime/graphql';
import {getSellerData} from '@/runtime/stores';

/**
 * Where answers lead, by the id of the question: to one question whatever the answer, or by the id of
 * the chosen option. Questions without a rule are followed by the next one.
 */
export type QuestionOrderMap = Record<string, string | Record<string, string | number> | null>;

/** A page's route and its survey, which the server knows by either name. */
interface PageSurvey {
  page: string;
  featureName: string | null;
  discoveryId: string | null;
}

interface FeedbackConfig {
  getFeedbackConfig: {
    questionOrderMap: QuestionOrderMap | null;
    appFeedbackList: PageSurvey[] | null;
  } | null;
}

const GET_FEEDBACK_CONFIG: TypedDocumentNode<FeedbackConfig> = gql`
  query FEEDBACK_CONFIG {
    getFeedbackConfig {
      questionOrderMap
      webFeedbackList {
        featureName
        discoveryId
        page
      }
      appFeedbackList {
        featureName
        discoveryId
        page
      }
    }
  }
`;

export interface ConfiguredSurvey extends PageSurvey {
  questionOrderMap: QuestionOrderMap | null;
}

/** What is asked on a page. The server is asked once a session; without a seller it would refuse. */
export async function findSurvey(page: string): Promise<ConfiguredSurvey | undefined> {
  if (!getSellerData()) return undefined;
  const {data} = await graphQLClient.query({query: GET_FEEDBACK_CONFIG});
  const {appFeedbackList, questionOrderMap = null} = data?.getFeedbackConfig ?? {};
  const survey = appFeedbackList?.find(entry => entry.page === page);
  return survey && {...survey, questionOrderMap};
}
