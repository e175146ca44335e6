import {type ReactElement} from 'react';
import {type PageTracker} from '@/runtime/analytics';
import {useCollapsingScroll} from '@/ui/tabs';
import {type InsightKind} from './insightKind';
import {type RecoCardProps, RecoCards} from './RecoCards';
import {removeInsights} from './removeInsights';
import {useSellerTier} from './sellerTier';

/** What every list of a cohort's recommendations takes from the screen that it stands on. */
export interface RecoListProps {
  /** The cohort of products: a `filter_key` of `COHORTS_LIST`. */
  tag: string;
  /** The seller asks for the list anew: what tells of it elsewhere, such as its count, is old, too. */
  onListRefresh?: () => void;
  /** The page that hears of what the seller does. */
  tracker: PageTracker;
}

interface Props<Insight extends {entity_id: string}> extends Omit<RecoListProps, 'tracker'> {
  kind: InsightKind<Insight>;
  /** For what lies over the end of the list. */
  roomAtEnd?: number;
  renderCard: (card: RecoCardProps<Insight>) => ReactElement;
}

/** The recommendations of one kind for a cohort. Cards that were dealt with slide out for good. */
export function RecoList<Insight extends {entity_id: string}>({
  kind,
  tag,
  onListRefresh,
  roomAtEnd,
  renderCard,
}: Props<Insight>) {
  const tier = useSellerTier();
  const scroll = useCollapsingScroll();
  return (
    <RecoCards
      {...scroll}
      contentContainerStyle={[scroll?.contentContainerStyle, {paddingBottom: roomAtEnd}]}
      list={kind.list}
      params={kind.getFilter(tag, tier)}
      onGone={ids => removeInsights(kind, ids)}
      onReload={onListRefresh}
      renderCard={renderCard}
    />
  );
}
