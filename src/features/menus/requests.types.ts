// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type MenuCardType = 'EMPTY' | 'TILE' | 'TILEWITHPROPS' | 'HTILE' | 'DYNAMICTILE';

export type MenuTileShape = 'row' | 'column';

export type Menu = {
  maxVisibleItems: number | null;
  items: Array<{
    rowId: string;
    id: string;
    label: string | null;
    type: MenuCardType;
    properties: {
      features: {
        hasLeftIcons: boolean | null;
        hasRightIcons: boolean | null;
        hasShowMore: boolean | null;
        hasItemSeparator: boolean | null;
        hasPropSeparator: boolean | null;
        showMoreThreshold: number | null;
        cardViewAll: boolean | null;
        bringContentFromApi: boolean | null;
      } | null;
      listItems: Array<{
        heading: string | null;
        horizontalView: boolean | null;
        subtype: MenuTileShape;
        scrollable: boolean | null;
        cardRedirectTo: string | null;
        parentApi: string | null;
        trackingData: Tracking | null;
        props: Array<{
          rowId: string | null;
          apiId: string | null;
          content: string | null;
          leftIcon: string | null;
          rightIcon: string | null;
          navigationPath: string | null;
          renderType: string | null;
          statistic: string | null;
          topHeading: string | null;
          bottomHeading: string | null;
          dynamicProps: {
            content: boolean | null;
            noOfCategory: number | null;
            images: string | null;
            color: string | null;
            fontColor: string | null;
            insightType: string | null;
          } | null;
          variables: Record<string, string> | null;
          trackingData: Tracking | null;
        }>;
      }> | null;
    } | null;
  }> | null;
};

export type Tracking = {
  name: string | null;
  events: string[] | null;
  additionalProperties: {
    Year: string | null;
    type: string | null;
    screenName: string | null;
  } | null;
};

export type GetNavigationGrowthDocument = TypedDocumentNode<{menu: Menu | null}, object>;

export type GetNavigationMoreDocument = TypedDocumentNode<{menu: Menu | null}, object>;
