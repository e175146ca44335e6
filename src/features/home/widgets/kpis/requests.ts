import {gql} from '@/runtime/graphql';
import {type DashboardGetGroupKpisDocument} from './requests.types';

/** Values come as the seller reads them: "₹12,480". */
export const GET_KPIS: DashboardGetGroupKpisDocument = gql`
  query Dashboard_getGroupKpis {
    homepageGroupedKpis {
      kpis {
        title
        group_id
        data {
          ...Kpi
        }
      }
    }
  }
  fragment Kpi on HomeKpi {
    key
    display_text
    value
    cta {
      link
      action
    }
  }
`;
