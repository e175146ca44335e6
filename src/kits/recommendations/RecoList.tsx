import {type PageTracker} from '@/runtime/analytics';
import {useCollapsingScroll} from '@/ui/tabs';
import {type InsightKind} from './insightKind';
import {type CardsOf, RecoCards} from './RecoCards';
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

interface Props<Insight extends {entity_id: string}>
  extends Omit<RecoListProps, 'tracker'>, CardsOf<Insight> {
  kind: InsightKind<Insight>;
  /** For what lies over the end of the list. */
  roomAtEnd?: number;
}

/** The recommendations of one kind for a cohort. */
export function RecoList<Insight extends {entity_id: string}>({
  kind,
  tag,
  onListRefresh,
  roomAtEnd,
  ...cards
}: Props<Insight>) {
  const tier = useSellerTier();
  const scroll = useCollapsingScroll();
  return (
    <RecoCards
      {...scroll}
      {...cards}
      contentContainerStyle={[scroll?.contentContainerStyle, {paddingBottom: roomAtEnd}]}
      list={kind.list}
      params={kind.getVariables(tag, tier)}
      onReload={onListRefresh}
    />
  );
}
