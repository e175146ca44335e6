import {gql} from '@/runtime/graphql';
import {type HomepageGetBusinessNotificationsDocument} from './requests.types';

/**
 * `secondaryData` is the group and a detail: "Stock,3 left". The numbers are no variables: written out,
 * they suit a server that takes whole numbers and one that takes any.
 */
export const GET_BUSINESS_NOTIFICATION_LIST: HomepageGetBusinessNotificationsDocument = gql`
  query Homepage_getBusinessNotifications {
    getHomepageSellerComsNotifications(mode: "WEB_DASHBOARD", pageSize: 30, priority: 0) {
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
