import {gql, type TypedDocumentNode} from '@apollo/client';

export interface BusinessNotification {
  type: string;
  title: string | null;
  /** The group and a detail: "Stock,3 left". */
  secondaryData: string | null;
  unavailabilityMessage: string | null;
  cta: {link: string | null; action: string | null} | null;
}

interface BusinessNotifications {
  getHomepageSellerComsNotifications: {
    title: string | null;
    icon: string | null;
    businessWidget: BusinessNotification[] | null;
  } | null;
}

interface Page {
  mode: string;
  pageSize: number;
  priority: number;
}

export const GET_BUSINESS_NOTIFICATION_LIST: TypedDocumentNode<BusinessNotifications, Page> = gql`
  query Homepage_getBusinessNotifications($mode: String!, $pageSize: Int!, $priority: Int!) {
    getHomepageSellerComsNotifications(mode: $mode, pageSize: $pageSize, priority: $priority) {
      title
      icon
      businessWidget {
        type
        title
        secondaryData
        unavailabilityMessage
        cta {
          link
          action
        }
      }
    }
  }
`;
