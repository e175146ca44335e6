import {gql, type TypedDocumentNode} from '@apollo/client';

export interface HomepageWidget {
  key: string;
}

interface HomepageMetadata {
  homepageMetaData: {widgets: HomepageWidget[] | null} | null;
  sellerState: string | null;
}

export const GET_META_DATA: TypedDocumentNode<HomepageMetadata, object> = gql`
  query Homepage_getMetadata {
    homepageMetaData {
      widgets {
        key
      }
    }
    sellerState
  }
`;
