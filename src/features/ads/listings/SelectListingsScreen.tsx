import isEqual from 'fast-deep-equal';
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet} from 'react-native';
import {useSelectedListings} from '@/kits/ads';
import {FilterListHeader} from '@/kits/filters';
import {ListingCard} from '@/kits/listingCard';
import {LISTING_STATUS, type ListingRecord} from '@/kits/listings';
import {useListingsListData} from '@/kits/listingsList';
import {SearchNavbar, useSearch} from '@/kits/search';
import {VoiceSearch} from '@/kits/voiceSearch';
import {type AdsScreens, type ScreenProps} from '@/routes';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {useAppNavigator} from '@/shell/navigation';
import {getUrl} from '@/ui/format';
import {SearchIcon} from '@/ui/icons';
import {Pagination} from '@/ui/lists';
import {Page, TitledPage, useKept, useKeptSince, useUnsaved} from '@/ui/page';
import {SelectedListingReviewCard} from './SelectedListingReviewCard';

const targets = {
  Search: 'Search',
  ClearSearch: 'ClearSearch',
  Speech: 'Speech',
  Filter: 'Filter',
  QuickFilter: 'QuickFilter',
  ListingCard: 'ListingCard',
  ReviewBtn: 'ReviewBtn',
};

const tracker = registerPage('PLA', 'SelectListings');

/** What was picked on an earlier visit, and what the campaign had then. */
interface Picks {
  picked: readonly string[];
  over: readonly string[];
}

const areSame = (ids: readonly string[], others: readonly string[]) =>
  isEqual([...ids].sort(), [...others].sort());

/** The campaign's listings by now, with what the seller has added and taken out. */
const withPicks = (ids: string[], fixed: string[], {picked, over}: Picks): string[] => [
  ...ids.filter(id => fixed.includes(id) || picked.includes(id) || !over.includes(id)),
  ...picked.filter(id => !ids.includes(id) && !over.includes(id)),
];

/** Finds and picks the listings that a campaign advertises. */
function SelectListingsPage({route}: ScreenProps<AdsScreens['PLASelectListings']>) {
  const {preSelectedListingIds = [], nonRemovableListingIds = [], ...campaign} = route.params;
  const [selectedIds, {resetList, select, unselect}] = useSelectedListings();
  const {list, params, header, panel} = useListingsListData(LISTING_STATUS.ACTIVE);
  const [{value, finalVal, attempt}, search] = useSearch('');
  const [isSearching, setSearching] = useState(false);
  const [, {goToPLA}] = useAppNavigator();

  const name = `picked listings/${campaign.campaignId ?? preSelectedListingIds.join()}`;
  const kept = useKept<Picks>(name);
  const [firstIds] = useState(() =>
    kept?.over
      ? withPicks(preSelectedListingIds, nonRemovableListingIds, kept)
      : preSelectedListingIds,
  );
  // At first the choice is that of another screen.
  const [otherIds] = useState(selectedIds);
  const isChanged =
    selectedIds === otherIds ? undefined : !areSame(selectedIds, preSelectedListingIds);
  const picks: Picks = {picked: selectedIds, over: preSelectedListingIds};
  const {end} = useUnsaved({name, work: isChanged ? picks : undefined});
  const keptSince = useKeptSince(name, isChanged);

  const begin = useEffectEvent(() => resetList(firstIds));
  useEffect(() => begin(), []);

  const endSearch = () => {
    tracker.target(targets.Search).action('BACK');
    search.change('');
    setSearching(false);
  };
  const toggle = ({key}: ListingRecord) => {
    if (nonRemovableListingIds.includes(key)) return;
    const card = tracker.target(targets.ListingCard);
    if (selectedIds.includes(key)) {
      card.unselect();
      unselect(key);
    } else {
      card.select();
      select(key);
    }
  };
  const review = () => {
    tracker.target(targets.ReviewBtn).click();
    goToPLA({
      screen: 'PLAReviewSelectedListings',
      params: {
        ...campaign,
        nonRemovableListingIds,
        onSubmit(adGroups) {
          end();
          campaign.onSubmit(adGroups);
        },
      },
    });
  };

  return (
    <TitledPage
      title="Select Listings"
      variant="form"
      unsent={{since: keptSince, giveUp: () => resetList(preSelectedListingIds)}}
      mayLeave={() => {
        if (isSearching) endSearch();
        return !isSearching;
      }}
      bar={
        isSearching && (
          <SearchNavbar
            placeholder="Enter Product title / SKU / OSN"
            value={value}
            onChangeText={search.change}
            onSubmitEditing={() => search.submit()}
            onClear={() => {
              tracker.target(targets.ClearSearch).click();
              search.change('');
            }}
            onBackPress={endSearch}
            Icon={
              <VoiceSearch
                onStart={() => tracker.target(targets.Speech).click()}
                onText={text => {
                  tracker.target(targets.Speech).success();
                  search.submit(text);
                }}
              />
            }
          />
        )
      }
      actions={
        <Page.NavbarIcon
          accessibilityLabel="Show Listings Search"
          Icon={SearchIcon}
          onPress={() => {
            tracker.target(targets.Search).click();
            setSearching(true);
          }}
        />
      }>
      <FilterListHeader
        {...header}
        title="Active Listings"
        onShowFilters={() => {
          tracker.target(targets.Filter).click();
          header.onShowFilters();
        }}
        onQuickFilterChange={chip => {
          tracker.target(targets.QuickFilter).click();
          header.onQuickFilterChange(chip);
        }}
      />
      <Pagination
        key={attempt}
        {...list}
        params={{...params, searchText: finalVal || undefined}}
        refreshOnMount
        keyExtractor={({key}) => key}
        contentContainerStyle={selectedIds.length > 0 && styles.aboveBar}
        renderItem={({item}) => {
          const isFixed = nonRemovableListingIds.includes(item.key);
          return (
            <ListingCard
              edit
              isSummary
              showInsights={false}
              data={item}
              imageUrl={getUrl(item.imageUrl ?? '')}
              selected={isFixed || selectedIds.includes(item.key)}
              disableEdit={isFixed}
              onPress={isFixed ? undefined : () => toggle(item)}
              style={styles.card}
            />
          );
        }}
      />
      {!panel && <SelectedListingReviewCard count={selectedIds.length} onReview={review} />}
      {panel}
    </TitledPage>
  );
}

export default withScreenTracking(SelectListingsPage, tracker);

const styles = StyleSheet.create({card: {marginTop: 8}, aboveBar: {paddingBottom: 100}});
