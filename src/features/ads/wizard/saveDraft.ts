import {type Campaign} from '@/kits/ads';
import {confirm, snackbar} from '@/ui/overlays';
import {draftActions, getDraft} from './draftStore';
import {createCampaign, isSaved, updateCampaign} from './requests';

export const tellFormErrors = () =>
  snackbar.show({text: 'Please check the errors in the form', variant: 'negative'});

/**
 * Saves the draft on the server. Resolves with the campaign, or with nothing when that failed or the
 * seller has left the wizard.
 */
export async function saveDraft(): Promise<Campaign | undefined> {
  const draft = getDraft();
  if (!draft) return undefined;
  const {data, error} = await (draft.saved
    ? updateCampaign(draft.saved.campaignInfo.id, draft)
    : createCampaign(draft));
  if (data?.campaignInfo) return draftActions.adoptSaved(data, draft) ? data : undefined;
  snackbar.show({
    text: 'Something went wrong',
    error,
    variant: 'negative',
    duration: 'medium',
    disableEllipsis: true,
  });
  return undefined;
}

/** Asks the seller, unless nothing would be lost. */
export async function mayDiscardDraft(): Promise<boolean> {
  const draft = getDraft();
  const isBegun = draft && (draft.saved || draft.name || draft.adGroups);
  if (!isBegun || isSaved(draft)) return true;
  return confirm({
    title: 'Discard this Campaign?',
    message: 'Your latest changes will not be saved. Do you want to Discard?',
    cancel: 'CANCEL',
    confirm: 'DISCARD',
  });
}
