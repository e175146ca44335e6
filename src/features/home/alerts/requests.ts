import {gql} from '@/runtime/graphql';
import {type DashboardGetSystemAlertDocument} from './requests.types';

export const GET_SYSTEM_ALERTS: DashboardGetSystemAlertDocument = gql`
  query Dashboard_getSystemAlert($bucketName: String!) {
    getSystemAlerts(bucketName: $bucketName) {
      configData {
        ...SystemAlert
      }
    }
  }
  fragment SystemAlert on HomeAlert {
    icon
    text
    type
  }
`;
