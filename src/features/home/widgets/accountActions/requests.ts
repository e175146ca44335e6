import {gql} from '@/runtime/graphql';
import {type HomepageGetAccountActionWidgetDocument} from './requests.types';

export const GET_ACCOUNT_ACTION_WIDGET: HomepageGetAccountActionWidgetDocument = gql`
  query Homepage_getAccountActionWidget($widgetId: String!) {
    homepageWidget(widgetId: $widgetId) {
      key
      title
      icon_url
      data {
        ...AccountAction
      }
    }
  }
  fragment AccountAction on HomepageWidgetRow {
    title
    cta {
      link
      title
    }
  }
`;
