import {type Campaign} from '@/kits/ads';
import {snackbar} from '@/ui/overlays';
import {draftActions, getDraft} from './draftStore';
import {createCampaign, updateCampaign} from './requests';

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
    text: error?.message || 'Something went wrong',
    variant: 'negative',
    duration: 'medium',
    disableEllipsis: true,
  });
  return undefined;
}
