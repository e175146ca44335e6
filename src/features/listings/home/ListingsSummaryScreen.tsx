import {useEffect, useEffectEvent, useState} from 'react';
import {Animated, StyleSheet, useWindowDimensions} from 'react-native';
import {useAddListing} from '@/kits/addListing';
import {ListingsMenu} from '@/kits/listingsMenu';
import {OnboardingStatusCard} from '@/kits/onboarding';
import {VoiceIcon} from '@/kits/voiceSearch';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useHasBottomTabs} from '@/runtime/remote';
import {useUserService} from '@/runtime/session';
import {useAppNavigator} from '@/shell/navigation';
import {FloatingButton} from '@/ui/buttons';
import {AddIcon} from '@/ui/icons';
import {Flex, Row, useAnimatedFlag} from '@/ui/layout';
import {Page, TitledPage} from '@/ui/page';
import {CustomTabView, SearchBarDummy} from '@/ui/tabs';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type TutorialProps, TutorialView, withTutorial} from '@/ui/tutorial';
import {OnboardingNewListingCard} from './OnboardingNewListingCard';
import {SummaryTab} from './SummaryTab';
import {page, targets, tracker} from './targets';
import {tutorialSteps} from './tutorialSteps';
import {useFolding} from './useFolding';

const tabs = [
  {key: 'On store', title: 'MY LISTINGS'},
  {key: 'Off store', title: 'IN PROGRESS LISTINGS'},
] as const;

/** The place above the other button, which grows with its letters. */
const above = (fontScale: number) => Math.max(76, 52 + 20 * fontScale);

type Props = ScreenProps<ListingsScreens['ListingsSummary']> & TutorialProps;

/** What the seller's shop offers today, and the way to every listing in it. */
function ListingsSummary({route, startTutorial}: Props) {
  const {tab, showAddListing} = route.params ?? {};
  const hasBottomTabs = useHasBottomTabs();
  const [{userData}] = useUserService();
  const [{navigation}, {goToListings}] = useAppNavigator();
  const {addListing, guide} = useAddListing(tracker);
  const [index, setIndex] = useState(tab === 'OFF_STORE' ? 1 : 0);
  const {isFolded, onScroll, fold} = useFolding();
  const {fontScale} = useWindowDimensions();
  const opacity = useAnimatedFlag(!isFolded);
  const isOnboarding = userData?.state_details?.state === 'ONBOARDING';

  // A link brings a text: any opens the choice.
  const opensChoice = Boolean(showAddListing);
  const openChoice = useEffectEvent(addListing);
  useEffect(() => {
    if (opensChoice) void openChoice();
  }, [opensChoice]);

  const search = (
    <TutorialView {...tutorialSteps.searchBar}>
      <SearchBarDummy
        placeholder="Search listing with SKU or Product Title"
        altIcon={<VoiceIcon />}
        onPress={() => {
          tracker.target(targets.SEARCH).click();
          goToListings({screen: 'ListingsHomeSearch', params: {groupId: 'On store'}});
        }}
      />
    </TutorialView>
  );
  const menu = (
    <ListingsMenu tracker={tracker} feedbackName={`${page}_Manual`} startTutorial={startTutorial} />
  );

  return (
    <TitledPage title="Listings" exit="menu" actions={menu}>
      {hasBottomTabs ? (
        <Row style={styles.top}>
          <Flex>{search}</Flex>
          {menu}
        </Row>
      ) : (
        search
      )}
      <CustomTabView
        lazy={false}
        theme="inverted"
        tutorialStep={tutorialSteps.tabViewListings}
        navigationState={{index, routes: [...tabs], isScrollEnabled: true}}
        onIndexChange={chosen => {
          tracker.target(targets.TABS[tabs[chosen].key]).show();
          setIndex(chosen);
          fold(false);
        }}
        renderScene={({route: {key}}) =>
          // A product on its way can be found again from the first one on.
          isOnboarding && key === 'On store' ? (
            <Page.Scroll contentContainerStyle={styles.onboarding}>
              <OnboardingNewListingCard handleAddListing={addListing} />
              <OnboardingStatusCard />
            </Page.Scroll>
          ) : (
            <SummaryTab
              statusType={key}
              isInFront={key === tabs[index].key}
              onScroll={onScroll}
              onExpand={fold}
            />
          )
        }
      />
      {!isOnboarding && (
        <Animated.View style={[styles.buttons, isFolded && styles.folded, {opacity}]}>
          {hasBottomTabs && (
            <FloatingButton
              onPress={() => navigation.navigate('BrandApproval', undefined, {pop: true})}>
              <ButtonText>Brand Approval</ButtonText>
            </FloatingButton>
          )}
          <FloatingButton style={hasBottomTabs && {bottom: above(fontScale)}} onPress={addListing}>
            <AddIcon color={OvColors.White} />
            <ButtonText>Add Listing</ButtonText>
          </FloatingButton>
        </Animated.View>
      )}
      {guide}
    </TitledPage>
  );
}

const ButtonText = ({children}: {children: string}) => (
  <Text type={TextType.SUBHEAD} color={OvColors.White} fontWeight="500">
    {children}
  </Text>
);

export default withScreenTracking(
  withTutorial(ListingsSummary, {
    PageEv: tracker,
    ftueKey: 'listing_summary_tutorial',
    tutorialSteps,
  }),
  tracker,
);

const styles = StyleSheet.create({
  top: {padding: 4},
  onboarding: {padding: 0},
  buttons: {...StyleSheet.absoluteFill, pointerEvents: 'box-none'},
  folded: {pointerEvents: 'none'},
});
