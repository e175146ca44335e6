import {gql} from '@/runtime/graphql';
import {type MetricsZtJbpDocument} from './requests.types';

export const GET_WEEKLY_REPORT: MetricsZtJbpDocument = gql`
  query Metrics_ztJbp {
    metrics_ztJbp {
      cards {
        data {
          ...WeeklyFigure
        }
        last_refreshed
      }
    }
  }
  fragment WeeklyFigure on GrowthReportCard {
    header
    primaryText
    secondaryText
    tooltip
  }
`;
