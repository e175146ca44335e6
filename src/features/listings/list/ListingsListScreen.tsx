import {type ComponentProps, useState} from 'react';
import {isListingStatus, LISTING_STATUS, statusText} from '@/kits/listings';
import {ListingsListTracker, page, targets} from '@/kits/listings/targets';
import {ListingsMenu} from '@/kits/listingsMenu';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {readRecord} from '@/runtime/util';
import {useAreaStack} from '@/shell/navigation';
import {SearchIcon} from '@/ui/icons';
import {Page, TitledPage} from '@/ui/page';
import {type TutorialProps, TutorialView, withTutorial} from '@/ui/tutorial';
import {BulkNavbar} from '../bulk/BulkNavbar';
import {recommendationTabs} from '../recommendations/tabs';
import {ListingResults} from '../results/ListingResults';
import {useListingResults} from '../results/useListingResults';
import {ALL_LISTINGS, ListingTabs} from './ListingTabs';
import {StatusSearch} from './StatusSearch';
import {tutorialSteps} from './tutorialSteps';

type Params = ListingsScreens['ListingsList'];

interface ListProps {
  status: string;
  title: string;
  preSelectedFilters?: Record<string, unknown>;
  /** What stands beside the list, and what is in front at first. */
  scenes: ComponentProps<typeof ListingTabs>['scenes'];
  firstTab?: string;
  startTutorial: () => void;
}

function List({
  status,
  title,
  preSelectedFilters,
  scenes,
  firstTab = ALL_LISTINGS,
  startTutorial,
}: ListProps) {
  const stack = useAreaStack<ListingsScreens>();
  const results = useListingResults({status, preSelectedFilters});
  const {isChoosing, begin, mayLeave} = results.chosen;
  const [tab, showTab] = useState(firstTab);

  const search = () => {
    ListingsListTracker.target(targets.SEARCH).click();
    stack.push('ListingsList', {mode: 'search', status, title});
  };

  const bulkEdit = {
    label: 'Bulk Edit',
    target: targets.BULK_EDIT,
    onPress() {
      showTab(ALL_LISTINGS);
      begin();
    },
  };

  return (
    <TitledPage
      title="MY LISTINGS"
      tracker={ListingsListTracker}
      mayLeave={mayLeave}
      bar={isChoosing && <BulkNavbar results={results} />}
      actions={
        <>
          <TutorialView {...tutorialSteps.search}>
            <Page.NavbarIcon Icon={SearchIcon} accessibilityLabel="Search" onPress={search} />
          </TutorialView>
          <ListingsMenu
            tracker={ListingsListTracker}
            feedbackName={`${page}_Manual`}
            entries={results.bulkMenu.length > 0 ? [bulkEdit] : []}
            startTutorial={startTutorial}
            tutorialStep={tutorialSteps.menu}
          />
        </>
      }>
      <ListingTabs scenes={scenes} tab={tab} onChange={showTab}>
        <ListingResults results={results} title={title} tutorials={tutorialSteps} />
      </ListingTabs>
      {results.panel}
    </TitledPage>
  );
}

/** The listings of one status, or a search among them. */
function ListingsList({route, startTutorial}: ScreenProps<Params> & TutorialProps) {
  const {status = LISTING_STATUS.ACTIVE, mode, tabKey, preSelectedFilters} = route.params ?? {};
  const kind = isListingStatus(status) ? `${statusText[status].toUpperCase()} ` : '';
  const {title = `${kind}Listings`} = route.params ?? {};
  // A link can open one list over another: filters and chosen listings are those of one visit.
  const visit = JSON.stringify(route.params);
  if (mode === 'search') return <StatusSearch key={visit} status={status} title={title} />;
  return (
    <List
      key={visit}
      status={status}
      title={title}
      preSelectedFilters={readRecord(preSelectedFilters)}
      scenes={route.params?.status === LISTING_STATUS.ACTIVE ? recommendationTabs : {}}
      firstTab={tabKey}
      startTutorial={startTutorial}
    />
  );
}

export default withScreenTracking(
  withTutorial(ListingsList, {
    PageEv: ListingsListTracker,
    ftueKey: 'listing_list_tutorial',
    tutorialSteps,
  }),
  ListingsListTracker,
);
