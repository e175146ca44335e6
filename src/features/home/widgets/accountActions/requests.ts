import {gql, type TypedDocumentNode} from '@apollo/client';

export interface AccountAction {
  title: string | null;
  cta: {link: string | null; title: string | null; action: string | null} | null;
}

interface AccountActions {
  homepageWidget: {
    title: string | null;
    icon_url: string | null;
    data: AccountAction[] | null;
  } | null;
}

export const GET_ACCOUNT_ACTION_WIDGET: TypedDocumentNode<AccountActions, {widgetId: string}> = gql`
  query Homepage_getAccountActionWidget($widgetId: String!) {
    homepageWidget(widgetId: $widgetId) {
      title
      icon_url
      data {
        title
        cta {
          link
          title
          action
        }
      }
    }
  }
`;
