import {type Campaign} from '@/kits/ads';
import {useRequest} from '@/runtime/net';
import {snackbar} from '@/ui/overlays';
import {draftActions, getDraft} from './draftStore';
import {type CampaignDraft} from './records';
import {createCampaignAPI, updateCampaignAPI} from './requests';

export const tellFormErrors = () =>
  snackbar.show({text: 'Please check the errors in the form', variant: 'negative'});

const send = (draft: CampaignDraft) =>
  draft.saved ? updateCampaignAPI(draft.saved.campaignInfo.id, draft) : createCampaignAPI(draft);

/** Saves the draft on the server. Resolves with the campaign, or with nothing when that failed. */
export function useSaveDraft(): () => Promise<Campaign | undefined> {
  const [, {submit}] = useRequest(send);
  return async () => {
    const draft = getDraft();
    if (!draft) return undefined;
    const {data, error} = await submit(draft);
    if (error === 'CANCELLED') return undefined;
    if (error || !data?.campaignInfo) {
      snackbar.show({
        text: error?.message || 'Something went wrong',
        variant: 'negative',
        duration: 'medium',
        disableEllipsis: true,
      });
      return undefined;
    }
    if (draft.saved) draftActions.adoptSaved(data, draft);
    else draftActions.set({saved: data});
    return data;
  };
}
