import {gql} from '@/runtime/graphql';
import {type DashboardGetGraphDocument} from './requests.types';

export const GET_GRAPH: DashboardGetGraphDocument = gql`
  query Dashboard_getGraph {
    getHomepageGraphData {
      data {
        ...DaySales
      }
    }
  }
  fragment DaySales on HomeDaySales {
    gross_amount
    gross_units
    timestamp
  }
`;
