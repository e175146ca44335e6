import {useEffectEvent, useLayoutEffect, useState} from 'react';
import {
  priceRecoPageTracker,
  priceRecoTargets,
  usePriceRecoTrackingContext,
  useRecoListTracker,
  WithPriceRecoTracking,
} from '@/kits/recommendations';
import {type FromLink, type PriceRecommendationsScreens, type ScreenProps} from '@/routes';
import {useScreenTracking} from '@/runtime/analytics';
import {useGQLQuery} from '@/runtime/graphql';
import {useLastKnown} from '@/runtime/storage';
import {useChosen} from '@/runtime/util';
import {useAppNavigator} from '@/shell/navigation';
import {SearchIcon} from '@/ui/icons';
import {Page, TitledPage} from '@/ui/page';
import {CustomTabView} from '@/ui/tabs';
import {InsightTag} from '../shared/insightFilters';
import {askForPriceRating} from './askForPriceRating';
import {PriceRecoListTab} from './PriceRecoListTab';
import {RecoListMenu} from './RecoListMenu';
import {GET_INSIGHT_TAGS} from './requests';
import {firstTabs, formatTagsData, tagsView} from './tabs';

type Props = ScreenProps<FromLink<PriceRecommendationsScreens['RecoList']>>;

/** The recommended prices, by groups of products. */
function Recommendations({route}: Props) {
  const {insightTag, defaultModel, source} = route.params ?? {};
  const track = useRecoListTracker();
  const meta = usePriceRecoTrackingContext();
  const [{navigation}, {goToPriceRecommendations}] = useAppNavigator();
  const [{data, error, reload}] = useGQLQuery(GET_INSIGHT_TAGS, {variables: tagsView});
  const [showFullTitle, setFullTitle] = useState(false);

  const known = useLastKnown('price_groups', data);
  const tabs = known ? formatTagsData(known) : firstTabs;
  const [first] = useState(insightTag || (tabs.at(1) ?? tabs[0]).key);
  const [chosen, chooseTab] = useChosen(
    data ? tabs.map(({key}) => key) : [],
    first,
    InsightTag.ALL,
  );
  const tab = tabs.find(({key}) => key === chosen);

  // Not from a wrapper: its effects would follow those below.
  useScreenTracking(priceRecoPageTracker, navigation);
  const reportOpening = useEffectEvent(() => {
    if (source) meta.set({Source: source});
    const visited = 'Visited Price Recommendation';
    track(priceRecoTargets.PAGE_LOAD, 'Price Recommendation', visited, 'LOAD');
  });
  // Ahead of what the tab reports, which tells where the seller is.
  useLayoutEffect(() => reportOpening(), []);

  const reportTab = useEffectEvent(() => {
    if (!tab) return;
    meta.set({'Product Category Tab': tab.key});
    const extra = {'Tab Name': tab.key};
    const {TAB_CHANGED} = priceRecoTargets;
    track(TAB_CHANGED, 'Product Categories Tab Bar', `${tab.title} Tab`, 'CLICK', extra);
  });
  useLayoutEffect(() => reportTab(), [tab?.key]);

  const search = () => {
    track(priceRecoTargets.SEARCH, 'Price Reco List Screen Header', 'Search Icon', 'CLICK');
    goToPriceRecommendations({screen: 'RecoSearch', params: {initTrackingMeta: meta.get()}});
  };
  return (
    <TitledPage
      title="Price Recommendations"
      exit="menu"
      request={tab ? undefined : {loading: !error, error, reload}}
      actions={
        <>
          <Page.NavbarIcon Icon={SearchIcon} accessibilityLabel="Search" onPress={search} />
          <RecoListMenu
            track={track}
            showsFullTitle={showFullTitle}
            toggleTitle={() => setFullTitle(!showFullTitle)}
          />
        </>
      }>
      {tab && (
        <CustomTabView
          theme="inverted"
          navigationState={{index: tabs.indexOf(tab), routes: tabs, isScrollEnabled: true}}
          onIndexChange={next => chooseTab(tabs[next].key)}
          // Each visit of a tab begins with all its recommendations.
          renderScene={({route: {key}}) =>
            key === tab.key && (
              <PriceRecoListTab
                tag={key}
                hasOldGroups={!!error}
                defaultModel={defaultModel}
                showFullTitle={showFullTitle}
                // The drawer belongs to the screen in front.
                onFeedback={() => navigation.isFocused() && askForPriceRating(track)}
              />
            )
          }
        />
      )}
    </TitledPage>
  );
}

/** A link can open them over themselves, with another tab in front. */
const RecoList = (props: Props) => (
  <Recommendations key={JSON.stringify(props.route.params)} {...props} />
);

export default WithPriceRecoTracking(RecoList, {
  'App Screen': 'Reco List Screen',
  Source: 'Mobile App Navigation Drawer',
});
