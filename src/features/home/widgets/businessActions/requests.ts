import {gql} from '@/runtime/graphql';
import {type HomepageGetBusinessNotificationsDocument} from './requests.types';

/** `secondaryData` is the group and a detail: "Stock,3 left". */
export const GET_BUSINESS_NOTIFICATION_LIST: HomepageGetBusinessNotificationsDocument = gql`
  query Homepage_getBusinessNotifications($mode: String!, $pageSize: Int!, $priority: Int!) {
    getHomepageSellerComsNotifications(mode: $mode, pageSize: $pageSize, priority: $priority) {
      businessWidget {
        ...BusinessNotification
      }
      count
      title
      icon
      has_more
    }
  }
  fragment BusinessNotification on HomeNotification {
    type
    rowId: id
    title
    secondaryData
    hideIcon
    unavailabilityMessage
    cta {
      link
      action
      title
      description
    }
  }
`;
