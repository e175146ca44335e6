// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type HomepageGetBusinessNotificationsDocument = TypedDocumentNode<
  {
    getHomepageSellerComsNotifications: {
      title: string | null;
      icon: string | null;
      businessWidget: BusinessNotification[] | null;
    } | null;
  },
  {mode: string; pageSize: number; priority: number}
>;

export type BusinessNotification = {
  type: string;
  title: string | null;
  secondaryData: string | null;
  unavailabilityMessage: string | null;
  cta: {link: string | null; action: string | null} | null;
};
