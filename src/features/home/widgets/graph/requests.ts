import {gql, type TypedDocumentNode} from '@apollo/client';

export interface DaySales {
  /** In rupees. */
  gross_amount: number | null;
  gross_units: number | null;
  /** The day. */
  timestamp: string;
}

interface HomepageGraph {
  getHomepageGraphData: {data: DaySales[] | null} | null;
}

export const GET_GRAPH: TypedDocumentNode<HomepageGraph, object> = gql`
  query Dashboard_getGraph {
    getHomepageGraphData {
      data {
        gross_amount
        gross_units
        timestamp
      }
    }
  }
`;
