/*
 * Shows the seller's unfinished requests in tabs, with search, deletion and a way to add a
 * listing. The route's params choose the first tab and its filters, and each tab then loads its
 * own list. Delete mode is held here, above the tabs, so it applies to both and also changes what
 * the exit does. The exported screen wraps this in a guided tour and remounts it when the params
 * change.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {useAddListing} from '@/kits/addListing';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {readRecord} from '@/runtime/util';
import {useAppNavigator} from '@/shell/navigation';
import {FloatingButton} from '@/ui/buttons';
import {AddIcon, DeleteIcon, SearchIcon} from '@/ui/icons';
import {snackbar, useSnackbar} from '@/ui/overlays';
import {Page, TitledPage} from '@/ui/page';
import {CustomTabView} from '@/ui/tabs';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {TutorialView, withTutorial} from '@/ui/tutorial';
import {type PreSelectedFilters} from './filters';
import {ProductListTab} from './ProductListTab';
import {requestTabs} from './requestTabs';
import {targets, tracker} from './targets';
import {tutorialSteps} from './tutorialSteps';

interface OffStoreListingProps {
  preSelectedFilters: PreSelectedFilters;
  /** Said once, when the screen opens. */
  message?: string;
}

/** The seller's products that are not on sale yet, and the changes that are not made yet. */
function OffStoreListing({preSelectedFilters, message}: OffStoreListingProps) {
  // requestType only chooses the tab and is kept out of the filters, because each tab passes its
  // own type.
  const {requestType = 'CREATE', ...filters} = preSelectedFilters;
  const [, {goToListings}] = useAppNavigator();
  const {addListing, guide} = useAddListing(tracker);
  // The floating button gives way while a snackbar is visible.
  const [{visible: hasMessage}] = useSnackbar();
  // Relies on the CREATE tab being first in requestTabs; any other type opens the second. It is
  // read at mount only, so new params take effect through the key set in OffStoreListingScreen.
  const [index, setIndex] = useState(requestType === 'CREATE' ? 0 : 1);
  const [deleteMode, setDeleteMode] = useState(false);

  // As an effect event it can read message while the effect keeps an empty dependency list and so
  // does not repeat the snackbar on later renders.
  const tell = useEffectEvent(() => {
    if (message) snackbar.show({text: message, variant: 'positive'});
  });
  useEffect(() => tell(), []);

  // In delete mode the first exit only ends that mode. The returned deleteMode is still the value
  // of this render, whatever the setter was given: true gives false and the screen stays, and the
  // next exit gives true.
  const mayLeave = () => {
    setDeleteMode(false);
    return !deleteMode;
  };
  const search = () => {
    tracker.target(targets.LISTING_SEARCH).click();
    goToListings({screen: 'ProductRequestSearch'});
  };
  return (
    <TitledPage
      title="IN PROGRESS LISTINGS"
      exit={deleteMode ? 'cross' : 'back'}
      tracker={tracker}
      mayLeave={mayLeave}
      actions={
        <>
          <TutorialView {...tutorialSteps.searchBar}>
            <Page.NavbarIcon Icon={SearchIcon} aria-label="Search" onPress={search} />
          </TutorialView>
          <Page.NavbarIcon
            Icon={DeleteIcon}
            aria-label="Delete requests"
            onPress={() => setDeleteMode(true)}
          />
        </>
      }>
      <CustomTabView
        theme="inverted"
        navigationState={{index, routes: requestTabs, isScrollEnabled: true}}
        onIndexChange={setIndex}
        renderScene={({route: {key}}) => (
          <ProductListTab
            type={key}
            preSelectedFilters={filters}
            deleteMode={deleteMode}
            onDeleteMode={() => setDeleteMode(true)}
          />
        )}
      />
      {!hasMessage && (
        <FloatingButton onPress={addListing}>
          <AddIcon color={OvColors.White} />
          <Text type={TextType.SUBHEAD} color={OvColors.White} fontWeight="500">
            Add Listing
          </Text>
        </FloatingButton>
      )}
      {guide}
    </TitledPage>
  );
}

const WithTour = withTutorial<OffStoreListingProps>(OffStoreListing, {
  PageEv: tracker,
  ftueKey: 'offstore_listing_tutorial',
  tutorialSteps,
});

export default function OffStoreListingScreen({
  route,
}: ScreenProps<ListingsScreens['OffStoreListing']>) {
  // The screen may be opened without params; it then starts on the CREATE tab with no filters and
  // no message.
  const {preSelectedFilters, message} = route.params ?? {};
  return (
    <WithTour
      // Opened again for other requests, it begins anew.
      key={JSON.stringify(route.params)}
      preSelectedFilters={readRecord(preSelectedFilters) ?? {}}
      message={message}
    />
  );
}
