import {gql, mutate, type VariablesOf} from '@/runtime/graphql';
import {type InsightUpdateDocument} from './requests.types';

/** Takes a recommendation on, or turns it down. */
const INSIGHT_UPDATE: InsightUpdateDocument = gql`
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

export type InsightUpdate = VariablesOf<typeof INSIGHT_UPDATE>;

/** `isDone` where the listing tells of it. */
export const updateInsight = (change: InsightUpdate, isDone?: () => Promise<boolean>) =>
  mutate(INSIGHT_UPDATE, change, {
    changes: 'listings',
    isDone,
    refusal: reply => !reply.metrics_insightUpdate?.insightUpdated && 'Something went wrong',
  });
