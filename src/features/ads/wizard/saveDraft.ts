import {type Campaign} from '@/kits/ads';
import {type RequestResult, serverWords, trying} from '@/runtime/net';
import {confirm, snackbar} from '@/ui/overlays';
import {draftActions, getDraft} from './draftStore';
import {contentOf, createCampaign, updateCampaign} from './requests';

type Send = (request: () => Promise<RequestResult<Campaign>>) => Promise<RequestResult<Campaign>>;

/**
 * Saves the draft on the server. Resolves with the campaign, or with nothing when that failed or the
 * seller has left the wizard.
 */
export async function saveDraft(send: Send): Promise<Campaign | undefined> {
  const draft = getDraft();
  if (!draft) return undefined;
  const save = () =>
    draft.saved
      ? updateCampaign(draft.saved.campaignInfo.id, draft)
      : createCampaign(draft, made => draftActions.adoptSaved(made, draft));
  // Whatever was changed since, it is another try of the same.
  const {data, error} = await send(() => trying(`save/${draft.wizard}`, save));
  if (data?.campaignInfo) return draftActions.adoptSaved(data, draft) ? data : undefined;
  if (getDraft()?.wizard === draft.wizard) {
    draftActions.set({sent: [...(draft.sent ?? []), contentOf(draft)]});
  }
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
