import {gql, type TypedDocumentNode} from '@apollo/client';

export interface SystemAlert {
  icon: string | null;
  text: string | null;
  type: string | null;
}

interface Alerts {
  getSystemAlerts: {configData: SystemAlert[] | null} | null;
}

export const GET_SYSTEM_ALERTS: TypedDocumentNode<Alerts, {bucketName: string}> = gql`
  query Dashboard_getSystemAlert($bucketName: String!) {
    getSystemAlerts(bucketName: $bucketName) {
      configData {
        icon
        text
        type
      }
    }
  }
`;
