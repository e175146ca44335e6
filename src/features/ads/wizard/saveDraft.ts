import {type Campaign} from '@/kits/ads';
import {type RequestResult, serverWords} from '@/runtime/net';
import {confirm, snackbar} from '@/ui/overlays';
import {draftActions, getDraft} from './draftStore';
import {createCampaign, updateCampaign} from './requests';

type Send = (request: () => Promise<RequestResult<Campaign>>) => Promise<RequestResult<Campaign>>;

/**
 * Saves the draft on the server. Resolves with the campaign, or with nothing when that failed or the
 * seller has left the wizard.
 */
export async function saveDraft(send: Send): Promise<Campaign | undefined> {
  const draft = getDraft();
  if (!draft) return undefined;
  const {data, error} = await send(() =>
    draft.saved ? updateCampaign(draft.saved.campaignInfo.id, draft) : createCampaign(draft),
  );
  if (data?.campaignInfo) return draftActions.adoptSaved(data, draft) ? data : undefined;
  snackbar.show({
    text: serverWords(error, 'Something went wrong'),
    error,
    duration: 'medium',
    disableEllipsis: true,
  });
  return undefined;
}

export const mayDiscardDraft = () =>
  confirm({
    title: 'Discard this Campaign?',
    message: 'Your latest changes will not be saved. Do you want to Discard?',
    cancel: 'CANCEL',
    confirm: 'DISCARD',
  });
