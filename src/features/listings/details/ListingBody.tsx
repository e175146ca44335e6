import {useRef, useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {ControlPanel} from '@/kits/controlPanel';
import {ListingCard} from '@/kits/listingCard';
import {type BulkAction, BulkActions, getOvLinkfromOSN, LISTING_STATUS} from '@/kits/listings';
import {sortByOrder} from '@/runtime/util';
import {getUrl} from '@/ui/format';
import {useRoomAtEnd} from '@/ui/layout';
import {ask} from '@/ui/overlays';
import {ScrollableTabView, ScrollableTabViewSection, type SectionScroller} from '@/ui/tabs';
import {Text, TextType} from '@/ui/text';
import {AppDimens, OvColors} from '@/ui/theme';
import {TutorialView} from '@/ui/tutorial';
import {StatusChangeDrawer} from './actions/StatusChangeDrawer';
import {useListingActions} from './actions/useListingActions';
import {type ListingDetail} from './detail';
import {ListingDetailContext} from './ListingDetailContext';
import {ListingTab} from './sections/ListingTab';
import {targets, tracker} from './targets';
import {tutorialSteps} from './tutorialSteps';
import {useEditForms} from './useEditForms';
import {usePanelActions} from './usePanelActions';

interface ListingBodyProps {
  listing: ListingDetail;
  listingID: string;
  /** As the screen before knows them; links name neither. */
  osn?: string;
  vertical?: string;
  fulfilmentType?: string;
  showImagePreview: (images: string[], initialIndex: number) => void;
  openHelp: (section: string) => void;
}

/** The page's own, and the tabs. */
const BARS = 104;

/** The listing in short, its control panel, and all that there is to know of it below each other. */
export function ListingBody({
  listing,
  listingID,
  osn,
  vertical,
  fulfilmentType,
  showImagePreview,
  openHelp,
}: ListingBodyProps) {
  const {panels, cards, listingTier} = listing;
  const status = listing.status || LISTING_STATUS.ARCHIVED;
  const forms = useEditForms(listingID, listing);
  const {askToPerform, askToApply} = useListingActions(listingID, listing, forms.goToMend);
  const scroller = useRef<SectionScroller>(null);
  const tabs = sortByOrder(cards);
  const window = useWindowDimensions();
  const [summaryHeight, setSummaryHeight] = useState(0);
  // On a small phone, or with large letters, it would leave no room to read the rest.
  const scrollsAway = summaryHeight + BARS > window.height / 2;

  const trackTab = (index: number) =>
    tracker.target(`${targets.BOTTOM_NAVIGATION}_${tabs[index].value}`).click();
  const onTilePress = usePanelActions({
    ...forms,
    listingID,
    storeLink: getOvLinkfromOSN(listing.osn, listingID),
    isInProgramme: listingTier === 'surelane',
    jumpTo(cardKey) {
      const index = tabs.findIndex(({key}) => key === cardKey);
      if (index < 0) return;
      trackTab(index);
      scroller.current?.goTo(index);
    },
    async changeStatus() {
      const action = await ask<BulkAction>(answer => (
        <StatusChangeDrawer status={status} reasons={listing.reasons} onEnd={answer} />
      ));
      if (action) askToPerform(action);
    },
    joinProgramme: () => askToPerform(BulkActions.OptInSurelane),
  });

  const context = {
    ...forms,
    listingID,
    osn: osn || listing.osn || '',
    vertical: vertical || listing.vertical,
    status,
    listingTier: listingTier ?? 'none',
    fulfilmentType,
    title: listing.title,
    imageUrl: getUrl(listing.imageUrl),
    showImagePreview,
    openHelp,
    askToPerform,
  };

  const inShort = (
    <View onLayout={({nativeEvent}) => setSummaryHeight(nativeEvent.layout.height)}>
      <TutorialView {...tutorialSteps.summary}>
        <ListingCard
          data={{...listing, panels: null}}
          imageUrl={context.imageUrl}
          onRecommendation={askToApply}
        />
      </TutorialView>
    </View>
  );
  return (
    <ListingDetailContext value={context}>
      {!scrollsAway && inShort}
      <ScrollableTabView
        scroller={scroller}
        mountHeaderAt={scrollsAway ? 2 : 1}
        restColour={OvColors.Gray4}
        nestedScrollEnabled
        onTabPress={trackTab}
        contentContainerStyle={useRoomAtEnd(styles.end)}>
        {scrollsAway && inShort}
        <TutorialView {...tutorialSteps.controlPanel}>
          <ControlPanel
            data={panels?.filter(({key}) => key !== 'loyvia')}
            listing={context}
            tutorial={{listingPrice: tutorialSteps.priceEdit}}
            onAction={onTilePress}
          />
        </TutorialView>
        {tabs.map(card => (
          <ScrollableTabViewSection
            key={card.key}
            tabLabel={card.value || card.key}
            style={styles.part}>
            <Text
              role="heading"
              type={TextType.SUBHEAD}
              color={OvColors.Black}
              style={styles.title}>
              {card.value}
            </Text>
            {card.value === 'PERFORMANCE' && (
              <Text style={styles.about}>
                View Product Ratings, Reviews and Sales (Coming soon)
              </Text>
            )}
            <ListingTab card={card} />
          </ScrollableTabViewSection>
        ))}
      </ScrollableTabView>
    </ListingDetailContext>
  );
}

const styles = StyleSheet.create({
  part: {paddingHorizontal: AppDimens.Padding},
  title: {paddingVertical: 16},
  about: {marginTop: -8, paddingBottom: 16},
  // So that the last part, too, can be read from the top of the screen.
  end: {paddingBottom: 300},
});
