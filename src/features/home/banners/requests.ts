import {gql} from '@/runtime/graphql';
import {type DashboardGetBannersDocument} from './requests.types';

export const GET_BANNERS: DashboardGetBannersDocument = gql`
  query Dashboard_getBanners {
    homepageBanners {
      banners {
        ...Banner
      }
    }
  }
  fragment Banner on HomepageBanner {
    rowId: id
    image_url
    promotion_name
    cta {
      link
      action
    }
  }
`;
