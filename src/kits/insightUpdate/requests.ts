import {gql} from '@/runtime/graphql';
import {type InsightUpdateDocument} from './requests.types';

/** Takes a recommendation on, or turns it down. */
export const INSIGHT_UPDATE: InsightUpdateDocument = gql`
  mutation insightUpdate(
    $viewId: String
    $insightMeta: InsightMeta
    $insightType: String
    $documentName: String
  ) {
    metrics_insightUpdate(
      viewId: $viewId
      insightMeta: $insightMeta
      insightType: $insightType
      documentName: $documentName
    ) {
      insightUpdated
    }
  }
`;
