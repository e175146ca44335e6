import {StyleSheet, View} from 'react-native';
import {type ListingRecord} from '@/kits/listings';
import {ListingsListTracker} from '@/kits/listings/targets';
import {useListingsList} from '@/kits/listingsList';
import {useAppNavigator} from '@/shell/navigation';
import {LeavingCard, Pagination, useCardActions} from '@/ui/lists';
import {serverWords} from '@/runtime/net';
import {snackbar} from '@/ui/overlays';
import {submitForm} from '../edit/submitForm';
import {MinOQCardView} from './MinOQCardView';
import {minOQTargets} from './targets';

const recommended = {status: 'ACTIVE', searchFilter: {minoq_recommendation: true}};

const attribute = (key: string, value?: number | string | null, qualifier?: string) => ({
  key,
  serverData: {source_key: key, source: 'listing'},
  data: [{value: value ?? undefined, ...(qualifier && {qualifier})}],
});

/** Sells the listing in the recommended quantity, at the price that goes with it. */
const applyMinOQ = ({
  key,
  vertical,
  recommendedMinimumOrderQuantity,
  recommendedMinoqOsp,
}: ListingRecord) =>
  submitForm(
    {listingID: key, formType: 'PRICING'},
    {
      serverData: {vertical},
      attributesResponse: [
        attribute('minimum_order_quantity', recommendedMinimumOrderQuantity),
        attribute('orvanta_selling_price', recommendedMinoqOsp, 'INR'),
      ],
      ignoreWarnings: true,
      packages: [],
      singleAttributeUpdate: true,
    },
    key,
  );

/** The products that should be sold several at a time. */
export function MinOQList() {
  const [, {goToListings}] = useAppNavigator();
  const list = useListingsList();
  // Only this list loses the row: the listing itself stays in all others.
  const actions = useCardActions(list.actions.removeItem);

  const edit = ({key, osn}: ListingRecord) => {
    ListingsListTracker.target(minOQTargets.update_minoq).click();
    goToListings({
      screen: 'EditListing',
      params: {
        listingID: key,
        osn: osn ?? undefined,
        formType: 'PRICING',
        field: 'minOQ',
        isPrice: true,
      },
    });
  };
  const accept = (listing: ListingRecord) => {
    // Where something is missing the seller has to name it: an empty price is not to be sent.
    if (!listing.recommendedMinoqOsp || !listing.recommendedMinimumOrderQuantity) {
      return edit(listing);
    }
    void actions.run(listing.key, async () => {
      ListingsListTracker.target(minOQTargets.accept_minoq).click();
      const {error} = await applyMinOQ(listing);
      if (error) {
        ListingsListTracker.target(minOQTargets.failed_minoq).failure();
        snackbar.show({
          text: serverWords(error, 'Failed to apply MinOQ'),
          error,
          action: {title: 'Retry', onPress: () => accept(listing)},
        });
      } else {
        ListingsListTracker.target(minOQTargets.success_minoq).success();
        snackbar.show({text: 'MinOQ successfully applied', variant: 'positive'});
      }
      return !error;
    });
  };
  return (
    <Pagination
      {...list}
      params={recommended}
      refreshOnMount
      onEndReachedThreshold={0.5}
      extraData={actions}
      keyExtractor={({key}) => key}
      renderItem={({item}) => (
        <View style={styles.card}>
          <LeavingCard isLeaving={actions.stateOf(item.key) === 'leaving'}>
            <MinOQCardView
              data={item}
              actionInProgress={!!actions.stateOf(item.key)}
              onAccept={() => accept(item)}
              onUpdateMinOQ={() => edit(item)}
            />
          </LeavingCard>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({card: {paddingTop: 8}});
