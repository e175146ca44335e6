import {gql} from '@/runtime/graphql';
import {type HomepageGetMetadataDocument} from './requests.types';

export const GET_META_DATA: HomepageGetMetadataDocument = gql`
  query Homepage_getMetadata {
    homepageMetaData {
      widgets {
        ...HomepageWidget
      }
    }
    sellerState
  }
  fragment HomepageWidget on HomepageWidgetKey {
    key
  }
`;
