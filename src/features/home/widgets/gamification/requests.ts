import {gql} from '@/runtime/graphql';
import {type HomepageGetGamificationWidgetDocument} from './requests.types';

/** `takes` is the challenge's length in days. */
export const GET_GAMIFICATION_WIDGET: HomepageGetGamificationWidgetDocument = gql`
  query Homepage_getGamificationWidget {
    gamificationWidget {
      ...Challenge
    }
  }
  fragment Challenge on HomeChallenge {
    identifier
    status
    title
    description
    duration
    takes
    icon {
      url
      text_url
      color
    }
    reward {
      type
      description {
        title
        sub_title
      }
    }
    sequence
    tasks {
      total
      completed
    }
  }
`;
