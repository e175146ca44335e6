// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type HomepageGetBusinessNotificationsDocument = TypedDocumentNode<
  {
    getHomepageSellerComsNotifications: {
      businessWidget: BusinessNotification[] | null;
      count: number | null;
      title: string | null;
      icon: string | null;
      has_more: boolean | null;
    } | null;
  },
  object
>;

export type BusinessNotification = {
  type: string;
  rowId: string | null;
  title: string | null;
  secondaryData: string | null;
  hideIcon: boolean | null;
  unavailabilityMessage: string | null;
  cta: {
    link: string | null;
    action: string | null;
    title: string | null;
    description: string | null;
  } | null;
};
