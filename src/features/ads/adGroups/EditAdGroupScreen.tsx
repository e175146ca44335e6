import {useNavigation} from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import {useState} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {type AdGroup} from '@/kits/ads';
import {type AdsScreens, type ScreenProps} from '@/routes';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {useAppNavigator} from '@/shell/navigation';
import {Failure, Loader} from '@/ui/display';
import {tellFormErrors} from '@/ui/forms';
import {CheckIcon} from '@/ui/icons';
import {snackbar} from '@/ui/overlays';
import {Page, TitledPage, useKept, useKeptSince, useUnsaved} from '@/ui/page';
import {OvColors} from '@/ui/theme';
import {readAmount} from '../shared/readAmount';
import {withPrices} from '../wizard/bids';
import {
  draftOf,
  getNonRemovableCampaignListingIds,
  isSameKind,
  keyOf,
  listingIdsOf,
} from '../wizard/campaignBody';
import {draftActions, useWizard} from '../wizard/draftStore';
import {type CampaignDraft} from '../wizard/records';
import {AdGroupChips} from '../shared/AdGroupChips';
import {
  type AdGroupForm,
  adGroupOf,
  budgetLimitBounds,
  errorsOf,
  isTouched,
  refilled,
  resetTo,
  saysTheSame,
  withPlacements,
} from './adGroupForm';
import {AdGroupTab} from './AdGroupTab';

const targets = {AdGroup: 'AdGroup', SelectListings: 'SelectListings', Submit: 'Submit'};

const tracker = registerPage('PLA', 'EditAdGroup');

const noAdGroups: AdGroup[] = [];

/** What the seller sets for each ad group. It stays when prices arrive, or other listings are picked. */
function useAdGroupForms(adGroups: AdGroup[], first?: AdGroup, kept?: AdGroupForm[]) {
  const begin = (chosen: number, before?: AdGroupForm[]) => ({
    adGroups,
    forms: adGroups.map(adGroup => refilled(adGroup, before)),
    chosen,
  });
  const [newest, setState] = useState(() => {
    const keys = adGroups.map(keyOf);
    return begin(Math.max(0, first ? keys.indexOf(keyOf(first, -1)) : 0), kept);
  });
  let state = newest;
  if (state.adGroups !== adGroups) {
    const hasOtherListings = adGroups.some(
      ({listingIds}, place) => !isEqual(listingIds, newest.adGroups[place]?.listingIds),
    );
    state = begin(hasOtherListings ? 0 : newest.chosen, newest.forms);
    setState(state);
  }
  return {
    forms: state.forms,
    chosen: state.chosen,
    choose: (chosen: number) => setState(before => ({...before, chosen})),
    setForms: (forms: AdGroupForm[]) => setState(before => ({...before, forms})),
  };
}

function AdGroupForms({draft, first}: {draft: CampaignDraft; first?: AdGroup}) {
  const {prices, placements, unsentSince} = useWizard();
  const {costModel, adGroups = noAdGroups} = draft;
  const name = `ad groups/${draft.saved?.campaignInfo.id}`;
  const kept = useKept<{forms: AdGroupForm[]}>(name);
  const {forms, chosen, choose, setForms} = useAdGroupForms(adGroups, first, kept?.forms);
  const {end} = useUnsaved({name, work: forms.some(isTouched) ? {forms} : undefined});
  const saved = draft.saved && draftOf(draft.saved);
  // A bid is no return: what was saved for the other cost model says nothing here.
  const known = withPrices((saved?.costModel === costModel && saved.adGroups) || [], {
    costModel,
    prices: prices.data,
    placements: placements.data,
  });
  const savedForms = adGroups.map(adGroup =>
    resetTo(adGroup, known.find(other => isSameKind(other, adGroup)) ?? adGroup),
  );
  const isUnsent = forms.some((form, place) => !saysTheSame(form, savedForms[place]));
  const keptSince = useKeptSince(name);
  const [since, setSince] = useState(keptSince ?? unsentSince);
  // What is typed from now on is of this visit.
  if (since !== undefined && !isUnsent) setSince(undefined);
  const [scrollY, setScrollY] = useState<Animated.Value>();
  const navigation = useNavigation();
  const [, {goToPLA}] = useAppNavigator();

  const budget = readAmount(draft.budget) ?? 0;
  const priceOf = ({adGroup}: AdGroupForm) => prices.data?.[String(adGroup.commodityId)];
  const errors = forms.map(form =>
    errorsOf(form, {
      costModel,
      price: priceOf(form),
      budgetLimitBounds: budgetLimitBounds(
        budget,
        forms.filter(other => other !== form),
      ),
    }),
  );
  const hasError = (place: number) => Object.keys(errors[place]).length > 0;
  const keys = adGroups.map(keyOf);
  const error = prices.error ?? placements.error;
  const isReady = !prices.loading && !placements.loading && !error && !!placements.data;
  const form = forms[chosen];

  const save = () => {
    if (!isReady || !navigation.isFocused()) return;
    tracker.target(targets.Submit).click();
    const wrong = forms.findIndex((_, place) => hasError(place));
    if (wrong >= 0) {
      choose(wrong);
      return tellFormErrors();
    }
    draftActions.setAdGroupsOnly(forms.map(changed => adGroupOf(changed, costModel)));
    end();
    navigation.goBack();
  };
  const editListings = () => {
    tracker.target(targets.SelectListings).click();
    goToPLA({
      screen: 'PLASelectListings',
      params: {
        campaignId: draft.saved?.campaignInfo.id,
        nonRemovableListingIds: getNonRemovableCampaignListingIds(draft),
        preSelectedListingIds: listingIdsOf(draft),
        onSubmit(changed) {
          if (!draftActions.setAdGroups(changed)) return;
          snackbar.show({
            text: 'Updating listings would reset Base Bid & ROI values. Please change them if necessary',
            duration: 'long',
          });
        },
      },
    });
  };
  const applyToAll = () => {
    setForms(forms.map(other => (other === form ? form : withPlacements(other, form.placements))));
    snackbar.show({
      text: 'Same Config has been applied to all the Ad Groups',
      variant: 'positive',
    });
  };

  const content = () => {
    if (prices.loading || placements.loading) return <Loader />;
    if (error) {
      return (
        <Failure
          message={error.message || 'Something went wrong. Please try again later'}
          onRetry={draftActions.loadPrices}
        />
      );
    }
    if (!isReady || !form) return null;
    return (
      <AdGroupTab
        key={keys[chosen]}
        form={form}
        onChange={changed => setForms(forms.map(other => (other === form ? changed : other)))}
        errors={errors[chosen]}
        costModel={costModel}
        placements={placements.data ?? []}
        price={priceOf(form)}
        onEditListings={editListings}
        onApplySameConfig={applyToAll}
        onScrollYRef={({current}) => setScrollY(current)}
      />
    );
  };

  const borderBottomColor = scrollY?.interpolate({
    inputRange: [0, 5],
    outputRange: [OvColors.White, OvColors.InnerBorder],
    extrapolate: 'clamp',
  });
  return (
    <TitledPage
      title="Ad Group Details"
      variant="form"
      unsent={{since, giveUp: () => setForms(savedForms)}}
      actions={<Page.NavbarIcon accessibilityLabel="Save" Icon={CheckIcon} onPress={save} />}>
      <Animated.View style={[styles.chips, {borderBottomColor}]}>
        <AdGroupChips
          chips={adGroups.map(({name, listingIds}, place) => ({
            id: keys[place],
            label: name,
            count: listingIds.length,
            hasError: hasError(place),
          }))}
          selected={keys[chosen]}
          onSelect={id => {
            tracker.target(targets.AdGroup).change();
            choose(keys.indexOf(id));
          }}
        />
      </Animated.View>
      {content()}
    </TitledPage>
  );
}

/** Bids and limits of each ad group of the campaign that is being made. */
function EditAdGroupPage({route}: ScreenProps<AdsScreens['PLAEditAdGroup']>) {
  const {draft} = useWizard();
  return draft && <AdGroupForms draft={draft} first={route.params?.adGroup} />;
}

export default withScreenTracking(EditAdGroupPage, tracker);

const styles = StyleSheet.create({
  chips: {borderBottomWidth: 1, backgroundColor: OvColors.White},
});
