import {gql} from '@/runtime/graphql';
import {type HomepageGetWidgetDocument} from './requests.types';

/** The link of a video is its id on the video host, that of a webinar a web address. */
export const GET_VIDEO_WIDGET: HomepageGetWidgetDocument = gql`
  query Homepage_getWidget($widgetId: String!) {
    homepageWidget(widgetId: $widgetId) {
      key
      title
      icon_url
      data {
        ...LearningVideo
      }
    }
  }
  fragment LearningVideo on HomepageWidgetRow {
    title
    tag
    type
    cta {
      link
    }
  }
`;
