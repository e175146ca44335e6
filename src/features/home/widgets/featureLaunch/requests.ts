import {gql} from '@/runtime/graphql';
import {type DashboardGetFeatureLaunchDocument} from './requests.types';

export const GET_FEATURE_LAUNCH_WIDGET: DashboardGetFeatureLaunchDocument = gql`
  query Dashboard_getFeatureLaunch {
    featureLaunchData {
      key
      title
      icon_url
      data {
        ...FeatureLaunch
      }
    }
  }
  fragment FeatureLaunch on HomeNewsItem {
    title
    image_url
    cta {
      link
      title
      action
    }
  }
`;
