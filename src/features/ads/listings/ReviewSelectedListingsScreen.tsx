import {StyleSheet, View} from 'react-native';
import {ListingCard} from '@/kits/listingCard';
import {type AdsScreens, type ScreenProps} from '@/routes';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {useChosen} from '@/runtime/util';
import {useAreaStack} from '@/shell/navigation';
import {Button} from '@/ui/buttons';
import {CardLayout, Failure, StateMessage} from '@/ui/display';
import {getUrl} from '@/ui/format';
import {AddIcon} from '@/ui/icons';
import {closeGap, List} from '@/ui/lists';
import {TitledPage} from '@/ui/page';
import {OvColors} from '@/ui/theme';
import {AdGroupChips} from '../shared/AdGroupChips';
import {keyOf} from '../wizard/campaignBody';
import {type ListingSummary} from './requests';
import {SelectedListingReviewCard} from './SelectedListingReviewCard';
import {useReviewedListings} from './useReviewedListings';

const targets = {
  AddMoreBtn: 'AddMoreBtn',
  AdGroup: 'AdGroup',
  RemoveListing: 'RemoveListing',
  ConfirmBtn: 'ConfirmBtn',
};

const tracker = registerPage('PLA', 'ReviewSelectedListings');

const cardData = ({id, serviceProfile, stock, sellingPrice, ...listing}: ListingSummary) => ({
  ...listing,
  key: id,
  panels: [
    {title: 'Fulfilled by', value: serviceProfile},
    {title: 'Stock', value: stock},
    {title: 'Listing Price', value: sellingPrice, currency: true},
  ],
});

const Placeholders = () => (
  <View aria-busy>
    {[1, 2, 3].map(card => (
      <CardLayout key={card} style={styles.placeholder} />
    ))}
  </View>
);

/** The chosen listings by ad group, to be looked through once more. */
function ReviewSelectedListingsPage({route}: ScreenProps<AdsScreens['PLAReviewSelectedListings']>) {
  const {campaignId, nonRemovableListingIds, onSubmit, flow = 'PLA'} = route.params;
  const navigation = useAreaStack<AdsScreens>();
  const {groups, count, loading, error, reload, remove} = useReviewedListings(
    campaignId,
    nonRemovableListingIds,
  );
  const chips = groups.map(({adGroup, listings}, place) => ({
    id: keyOf(adGroup, place),
    label: adGroup.name,
    count: listings.length,
    listings,
  }));
  const [chosen, choose] = useChosen(chips.map(({id}) => id));
  const shown = chips.find(({id}) => id === chosen);

  // While the screen closes, a second press must not close the next one.
  const addMore = () => {
    if (!navigation.isFocused()) return;
    tracker.target(targets.AddMoreBtn).click();
    navigation.goBack();
  };
  const confirm = () => {
    if (!navigation.isFocused()) return;
    tracker.target(targets.ConfirmBtn).click();
    onSubmit(groups.map(({adGroup}) => adGroup));
    navigation.pop(flow === 'PLA' ? 2 : 1);
  };

  const content = () => {
    if (loading) return <Placeholders />;
    if (error) {
      return <Failure message={error.message || 'Something went wrong'} onRetry={reload} />;
    }
    if (!shown) {
      return <StateMessage title="There are no listings to advertise. Add some." />;
    }
    return (
      <List
        data={shown.listings}
        keyExtractor={({id}) => id}
        contentContainerStyle={styles.end}
        renderItem={({item}) => (
          <ListingCard
            isSummary
            showInsights={false}
            data={cardData(item)}
            imageUrl={getUrl(item.image ?? '')}
            onRemove={
              nonRemovableListingIds?.includes(item.id)
                ? undefined
                : () => {
                    tracker.target(targets.RemoveListing).click();
                    closeGap();
                    remove(item.id);
                  }
            }
            style={styles.card}
          />
        )}
      />
    );
  };

  return (
    <TitledPage title="Review Listings" variant="form" tracker={tracker}>
      <View style={styles.head}>
        <Button
          LeftIcon={<AddIcon size={20} color={OvColors.White} />}
          onPress={addMore}
          style={styles.more}>
          ADD MORE
        </Button>
        <AdGroupChips
          loading={loading}
          chips={chips}
          selected={chosen}
          onSelect={id => {
            tracker.target(targets.AdGroup).action('CHANGE');
            choose(id);
          }}
        />
      </View>
      {content()}
      <SelectedListingReviewCard
        count={count}
        loading={loading}
        disabled={!shown}
        onConfirm={confirm}
      />
    </TitledPage>
  );
}

export default withScreenTracking(ReviewSelectedListingsPage, tracker);

const styles = StyleSheet.create({
  head: {
    backgroundColor: OvColors.White,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
  },
  more: {alignSelf: 'flex-start', margin: 12, marginBottom: 0},
  card: {marginTop: 8},
  placeholder: {height: 150, marginHorizontal: 12},
  // Clear of the bar.
  end: {paddingBottom: 84},
});
