import {useState} from 'react';
import {type Campaign} from '@/kits/ads';
import {useAction} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {tellFormErrors} from '@/ui/forms';
import {Field, Input} from '@/ui/inputs';
import {BackdropLoader} from '@/ui/overlays';
import {Page} from '@/ui/page';
import {PressableText} from '@/ui/text';
import {orvantaPalette} from '@/ui/theme';
import {ListingsField} from '../shared/ListingsField';
import {getNonRemovableCampaignListingIds, isDraftCampaign, listingIdsOf} from './campaignBody';
import {draftActions, useWizard} from './draftStore';
import {type CampaignDraft} from './records';
import {TabNavigator} from './TabNavigator';
import {type useTerms} from './useTerms';

interface SelectListingsTabProps {
  draft: CampaignDraft;
  save: () => Promise<Campaign | undefined>;
  terms: Omit<ReturnType<typeof useTerms>, 'popup'>;
  onNext: () => void;
}

/** First step: what the campaign is called, and what it advertises. */
export function SelectListingsTab({draft, save, terms, onNext}: SelectListingsTabProps) {
  const {isPricing} = useWizard();
  const [, {goToPLA}] = useAppNavigator();
  const [hasTried, setHasTried] = useState(false);

  const listingIds = listingIdsOf(draft);
  const nameError = draft.name.trim() ? undefined : 'Add a unique name to the Campaign';
  const listingsError = listingIds.length > 0 ? undefined : 'Add atleast 1 Listing';

  const chooseListings = () =>
    goToPLA({
      screen: 'PLASelectListings',
      params: {
        campaignId: draft.saved?.campaignInfo.id,
        nonRemovableListingIds: getNonRemovableCampaignListingIds(draft),
        preSelectedListingIds: listingIds,
        onSubmit: adGroups => void draftActions.setAdGroups(adGroups),
      },
    });
  const {busy, run: goOn} = useAction(async () => {
    setHasTried(true);
    if (nameError || listingsError) return tellFormErrors();
    // What runs already is changed at the last step, all at once.
    if (!isDraftCampaign(draft) || (await save())) onNext();
  });

  return (
    <Page.Scroll>
      <Field label="Campaign Name" error={nameError}>
        <Input value={draft.name} onChangeText={name => draftActions.set({name})} />
      </Field>
      <Field
        label="Products to Advertise"
        error={hasTried || draft.adGroups ? listingsError : undefined}>
        <ListingsField count={listingIds.length} onPress={chooseListings} />
      </Field>
      {!terms.loading && !terms.isAccepted && (
        <PressableText color={orvantaPalette.CORAL_DARK} onPress={terms.ask}>
          {terms.hint}
        </PressableText>
      )}
      <TabNavigator
        nextDisabled={!terms.isAccepted && !terms.loading}
        nextLoading={busy || isPricing || terms.loading}
        onNext={() => void goOn()}
      />
      <BackdropLoader visible={busy} />
    </Page.Scroll>
  );
}
