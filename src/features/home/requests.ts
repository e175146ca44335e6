import {gql} from '@apollo/client';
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
