import {gql} from '@/runtime/graphql';
import {type HomepageGetSelectionListDocument} from './requests.types';

/** Dates are written 31-01-2024. `dcsCheck` names a flag that a row is for. */
export const GET_SELECTION_LIST_UI_CONFIG: HomepageGetSelectionListDocument = gql`
  query Homepage_getSelectionList {
    getHomePageUiConfig {
      ...SelectionConfig
    }
  }
  fragment SelectionConfig on HomeSelection {
    title
    icon
    selectionWidget {
      list {
        heading
        isVisible
        children {
          ...SelectionChild
        }
      }
    }
  }
  fragment SelectionChild on HomeSelectionRow {
    rowId: id
    text
    boldText
    tag
    rightIcon
    mobileDeepLink
    dcsCheck
    start_date
    end_date
  }
`;
