import {gql, type TypedDocumentNode} from '@apollo/client';
import {type CardConfig} from '@/kits/serverTiles';

interface MenuReply {
  menu: {items: CardConfig[] | null} | null;
}

export type MenuQuery = TypedDocumentNode<MenuReply, object>;

const tracking = `trackingData {
  name
  events
  additionalProperties { Year type screenName }
}`;

// With a `rowId` each card stays with its own menu, whatever ids the other one uses.
const cards = `items {
  rowId: id
  id
  label
  type
  properties {
    features {
      hasLeftIcons
      hasRightIcons
      hasShowMore
      hasItemSeparator
      hasPropSeparator
      showMoreThreshold
      cardViewAll
    }
    listItems {
      heading
      horizontalView
      subtype
      scrollable
      cardRedirectTo
      parentApi
      ${tracking}
      props {
        apiId
        content
        leftIcon
        rightIcon
        navigationPath
        renderType
        statistic
        topHeading
        bottomHeading
        dynamicProps { noOfCategory images color fontColor insightType }
        variables
        ${tracking}
      }
    }
  }
}`;

export const GET_GROWTH_LIST_FROM_CONFIG: MenuQuery = gql`
  query {
    menu: getNavigationGrowthFromConfig { ${cards} }
  }
`;

export const GET_MORE_LIST_FROM_CONFIG: MenuQuery = gql`
  query {
    menu: getNavigationMoreFromConfig { ${cards} }
  }
`;
