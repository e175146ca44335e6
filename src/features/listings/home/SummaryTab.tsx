import {type ScrollViewProps, StyleSheet, View} from 'react-native';
import {useLoad} from '@/runtime/net';
import {useDCSConfig} from '@/runtime/remote';
import {useAppNavigator} from '@/shell/navigation';
import {Expandable, RefreshFailure, Skeleton} from '@/ui/display';
import {RemoteImages} from '@/ui/format';
import {Page} from '@/ui/page';
import {OvColors} from '@/ui/theme';
import {TutorialView} from '@/ui/tutorial';
import {CountTiles} from './CountTiles';
import {RecommendationCardRow} from './RecommendationCardRow';
import {
  fetchMetadata,
  fetchRecommendations,
  type RecommendationCard,
  type StatusCard,
  type StatusType,
} from './requests';
import {statusTargets, targets, tracker} from './targets';
import {tutorialSteps} from './tutorialSteps';
import {leadsOn, useCardLinks} from './useCardLinks';

const saleSelection: RecommendationCard = {
  key: 'zestora_selection',
  title: 'Upto 2X higher conversion',
  subTitle: 'View recommended products',
  imageUrl: RemoteImages.ZESTORA_LOGO,
};

const tutorials = {
  'On store': {
    tiles: tutorialSteps.onStoreListings,
    firstTile: tutorialSteps.onStoreActiveListings,
    recommendations: tutorialSteps.onStoreRecommendations,
  },
  'Off store': {
    tiles: tutorialSteps.offStoreListings,
    firstTile: tutorialSteps.offStoreActiveListings,
    recommendations: tutorialSteps.offStoreRecommendations,
  },
};

interface SummaryTabProps {
  statusType: StatusType;
  /** Both tabs are drawn from the start; only the one in front reports what went wrong. */
  isInFront: boolean;
  onScroll: ScrollViewProps['onScroll'];
  /** Hears that a recommendation opens, or closes. */
  onExpand: (isOpen: boolean) => void;
}

/** How many listings there are in each state, and what would sell more. */
export function SummaryTab({statusType, isInFront, onScroll, onExpand}: SummaryTabProps) {
  const [, {goToAttributeInsights, goToListings}] = useAppNavigator();
  const statuses = useLoad(fetchMetadata, statusType);
  const recommendations = useLoad(fetchRecommendations, statusType);
  const steps = tutorials[statusType];

  const openStatus = ({key, title}: StatusCard) => {
    tracker.target(statusTargets[key] ?? '').click();
    const preSelectedFilters = JSON.stringify({draft_state: [key]});
    goToListings(
      statusType === 'On store'
        ? {screen: 'ListingsList', params: {status: key, title: title ?? undefined}}
        : {screen: 'OffStoreListing', params: {preSelectedFilters}},
    );
  };
  const openSaleSelection = () =>
    goToAttributeInsights({source: 'listings_app', tab: 'msku_recommendation'});
  const reload = () => {
    void statuses.reload();
    void recommendations.reload();
  };
  const parts = [statuses, recommendations];
  const missing = parts.find(({error, data}) => error && !data);

  return (
    <Page.Body error={isInFront && missing?.error} onRetry={reload}>
      <Page.Scroll
        onScroll={onScroll}
        scrollEventThrottle={100}
        contentContainerStyle={styles.content}>
        <RefreshFailure of={{...parts.find(({error}) => error), reload}} />
        <TutorialView {...steps.tiles}>
          <View style={styles.tiles}>
            <CountTiles
              loading={statuses.loading}
              tiles={(statuses.data ?? []).map(card => ({
                label: card.title ?? '',
                value: card.value,
                onPress: () => openStatus(card),
              }))}
              firstTutorial={steps.firstTile}
            />
          </View>
        </TutorialView>
        <RecommendationCardRow isNew card={saleSelection} onPress={openSaleSelection} />
        <TutorialView {...steps.recommendations}>
          {recommendations.loading ? (
            <Skeleton rows={placeholders} />
          ) : (
            <Recommendations cards={recommendations.data ?? []} onExpand={onExpand} />
          )}
        </TutorialView>
      </Page.Scroll>
    </Page.Body>
  );
}

/** One is open at a time. */
function Recommendations({
  cards,
  onExpand,
}: {cards: RecommendationCard[]} & Pick<SummaryTabProps, 'onExpand'>) {
  const {enableReverseAPIChanges: hidesPrices} = useDCSConfig();
  const {openCard, openPanel} = useCardLinks();
  const shown = cards.filter(({key}) => !(hidesPrices && key === 'price_recommendation_card'));
  return (
    <Expandable.ListHandler type="SINGLE">
      {({isExpanded, onExpand: expand}) =>
        shown.map((card, index) => {
          const expanded = isExpanded(index);
          const toggle = () => {
            const target = tracker.target(targets.RECOMMENDATION);
            if (expanded) target.minimize();
            else target.expand();
            expand(index);
            onExpand(!expanded);
          };
          return (
            <RecommendationCardRow
              key={card.key}
              card={card}
              expanded={expanded}
              onPress={() => (leadsOn(card) ? openCard(card) : toggle())}
              onPanelPress={openPanel}
            />
          );
        })
      }
    </Expandable.ListHandler>
  );
}

const placeholders = [1, 2].map(() => ({
  bars: [{width: 60, height: 60, radius: 30}, {width: 90}, {width: 150, height: 16}],
}));

const styles = StyleSheet.create({
  // Room for the two buttons that stand over the page.
  content: {padding: 0, paddingBottom: 136},
  tiles: {borderBottomWidth: 1, borderBottomColor: OvColors.GrayBottomBorder},
});
