import {gql} from '@apollo/client';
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
    image_url
    promotion_name
    cta {
      link
    }
  }
`;
