import {useNavigation} from '@react-navigation/native';
import {type NativeStackNavigationProp} from '@react-navigation/native-stack';
import {LISTING_STATUS} from '@/kits/listings';
import {ListingsListTracker, page, targets} from '@/kits/listings/targets';
import {ListingsMenu} from '@/kits/listingsMenu';
import {withScreenTracking} from '@/runtime/analytics';
import {isRecord, parseJson} from '@/runtime/util';
import {SearchIcon} from '@/ui/icons';
import {NavbarLayoutWrapper, Page, useBackIcon, useWayBack} from '@/ui/page';
import {TutorialView, type TutorialProps, withTutorial} from '@/ui/tutorial';
import {ListingResults} from '../results/ListingResults';
import {ResultsFilters} from '../results/ResultsFilters';
import {useListingResults} from '../results/useListingResults';
import {tutorialSteps} from './tutorialSteps';

/** From a link everything is text, and anything may be missing. */
export interface ListingsListParams {
  status?: string;
  title?: string;
  mode?: 'normal' | 'search';
  /** Filters that hold for this screen: a record, or its JSON text. */
  preSelectedFilters?: Record<string, unknown> | string;
}

function readFilters(filters: ListingsListParams['preSelectedFilters']) {
  const record = typeof filters === 'string' ? parseJson(filters, null) : filters;
  return isRecord(record) ? record : undefined;
}

interface ListingsListProps extends TutorialProps {
  route: {params?: ListingsListParams};
}

type Screens = {ListingsList: ListingsListParams; ListingDetails: object};

function List({route: {params = {}}, startTutorial}: ListingsListProps) {
  const {status = LISTING_STATUS.ACTIVE, title = `${status} Listings`} = params;
  const navigation = useNavigation<NativeStackNavigationProp<Screens>>();
  const BackIcon = useBackIcon();
  const results = useListingResults({
    status,
    preSelectedFilters: readFilters(params.preSelectedFilters),
  });
  const goBack = useWayBack({tracker: ListingsListTracker});

  const search = () => {
    ListingsListTracker.target(targets.SEARCH.OPEN).click();
    navigation.push('ListingsList', {mode: 'search', status, title});
  };

  return (
    <Page>
      <NavbarLayoutWrapper
        title="MY LISTINGS"
        BackIcon={BackIcon}
        onBackPress={goBack}
        Actions={[
          {
            Component: (
              <TutorialView {...tutorialSteps.search}>
                <Page.NavbarIcon Icon={SearchIcon} accessibilityLabel="Search" onPress={search} />
              </TutorialView>
            ),
          },
          {
            Component: (
              <ListingsMenu
                tracker={ListingsListTracker}
                page={page}
                startTutorial={startTutorial}
                tutorialStep={tutorialSteps.menu}
              />
            ),
          },
        ]}
      />
      <Page.Body>
        <ListingResults
          results={results}
          title={title}
          openListing={listing => navigation.push('ListingDetails', listing)}
          tutorials={tutorialSteps}
        />
      </Page.Body>
      <ResultsFilters results={results} />
    </Page>
  );
}

export const ListingsList = withScreenTracking(
  withTutorial(List, {
    PageEv: ListingsListTracker,
    ftueKey: 'listing_list_tutorial',
    tutorialSteps,
  }),
  ListingsListTracker,
);
