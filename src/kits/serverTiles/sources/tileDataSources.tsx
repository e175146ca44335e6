import {type ComponentType, type ReactNode} from 'react';
import {useBrivoInsightsImpressions, useBrivoInsightsSales} from './brivoInsights';
import {useGmvLoss, useSellerMetrics} from './qualityInsights';
import {type TileData} from './tileData';
import {usePricingInsights} from './usePricingInsights';
import {useSelectionInsights} from './useSelectionInsights';
import {useWalletBalance} from './useWalletBalance';

type Source = ComponentType<{children: (data: TileData) => ReactNode}>;

const sourceOf = (useData: () => TileData): Source =>
  function TileSource({children}) {
    return children(useData());
  };

/** Where live figures come from, by the ids that the server's records use. */
const tileDataSources: Readonly<Record<string, Source>> = {
  advertisement: sourceOf(useWalletBalance),
  brivoInsightsSales: sourceOf(useBrivoInsightsSales),
  brivoInsightsImpressions: sourceOf(useBrivoInsightsImpressions),
  selectionInsights: sourceOf(useSelectionInsights),
  pricingInsights: sourceOf(usePricingInsights),
  qualityInsights: sourceOf(useSellerMetrics),
  qualityInsightsLoss: sourceOf(useGmvLoss),
};

export const isSource = (id: string | null | undefined): id is string =>
  !!id && Object.hasOwn(tileDataSources, id);

interface TileSourcesProps {
  ids: readonly string[];
  /** Draws with what each source knows, by its id. */
  children: (known: Readonly<Record<string, TileData>>) => ReactNode;
}

/**
 * Runs sources, each in a component of its own: when the server's list takes the place of another,
 * components come and go, and none finds itself with other hooks than before.
 */
export function TileSources({ids: [id, ...others], children}: TileSourcesProps) {
  if (!id) return children({});
  const Source = tileDataSources[id];
  return (
    <Source key={id}>
      {data => <TileSources ids={others}>{known => children({...known, [id]: data})}</TileSources>}
    </Source>
  );
}
