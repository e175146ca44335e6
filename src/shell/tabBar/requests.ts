/*
 * Asks the server for the bar's tabs. After a change of fields, run the codegen so that
 * requests.types.ts still matches.
 */
import {gql} from '@/runtime/graphql';
import {type GetBottomNavDocument} from './requests.types';

export const GET_BOTTOM_NAV_FROM_CONFIG: GetBottomNavDocument = gql`
  query getBottomNav {
    getBottomNav: getBottomNavListFromConfig {
      ...ServerTab
    }
  }
  fragment ServerTab on ShellTab {
    name
    label
    icon
    trackingData {
      name
      events
      additionalProperties {
        Year
        type
      }
    }
  }
`;
