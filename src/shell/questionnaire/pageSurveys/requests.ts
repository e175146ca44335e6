import {gql} from '@/runtime/graphql';
import {type FeedbackConfigDocument} from './requests.types';

/** Which page asks which survey. */
export const GET_FEEDBACK_CONFIG: FeedbackConfigDocument = gql`
  query FEEDBACK_CONFIG {
    getFeedbackConfig {
      questionOrderMap
      webFeedbackList {
        ...PageSurvey
      }
      appFeedbackList {
        ...PageSurvey
      }
    }
  }
  fragment PageSurvey on ShellSurveyPage {
    featureName
    discoveryId
    page
  }
`;
