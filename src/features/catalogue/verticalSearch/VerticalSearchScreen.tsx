import {SearchHistory, SearchNavbar, useSearchHistory} from '@/kits/search';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {useAppNavigator} from '@/shell/navigation';
import {showToast, snackbar} from '@/ui/overlays';
import {Page, useWayBack} from '@/ui/page';
import {useThrottledInput} from '@/ui/select';
import {Suggestions} from './Suggestions';

const tracker = registerPage('Listings', 'ListingVerticalSearch');

const isSearchable = (text: string) => text.length >= 3;

type Props = ScreenProps<ListingsScreens['ListingVerticalSearch']>;

/** Finds the vertical of a new product while the seller types. */
function VerticalSearch({route}: Props) {
  const {context = 'ORVANTA', verticalsList = {}} = route.params ?? {};
  const [{value, delayedVal}, {setValue}] = useThrottledInput();
  const [{history}, {add, remove, clearAll}] = useSearchHistory('new_listing_vertical_search');
  const [, {goToListings}] = useAppNavigator();
  const goBack = useWayBack({tracker});

  const submit = () => {
    if (isSearchable(value)) return add(value);
    snackbar.show({text: 'Please Enter minimum 3 letters to search', error: null});
  };
  const searchAgain = (earlier: string) => {
    add(earlier);
    setValue(earlier);
  };
  const clear = () => {
    tracker.target('clear').click();
    setValue('');
  };
  const choose = (id: string | number) => {
    tracker.target('vertical_selected').click();
    const verticalName = verticalsList[id]?.vertical_name;
    if (!verticalName) return showToast('Some issue with Vertical');
    goToListings({screen: 'VerticalApproval', params: {context, id, verticalName}});
  };

  return (
    <Page>
      <SearchNavbar
        placeholder="Start typing and press enter to search"
        value={value}
        onChangeText={setValue}
        onSubmitEditing={submit}
        onClear={clear}
        onBackPress={goBack}
      />
      <Page.Body>
        {value ? (
          isSearchable(delayedVal) && (
            <Suggestions query={delayedVal} marketplace={context} onChoose={choose} />
          )
        ) : (
          <SearchHistory
            data={history}
            onSelect={searchAgain}
            onRemove={remove}
            onClearHistory={clearAll}
          />
        )}
      </Page.Body>
    </Page>
  );
}

export default withScreenTracking(VerticalSearch, tracker);
