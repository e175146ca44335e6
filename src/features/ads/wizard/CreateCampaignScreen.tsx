import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import isEqual from 'fast-deep-equal';
import {type Campaign} from '@/kits/ads';
import {type AdsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {type RequestResult, useLoadOnce} from '@/runtime/net';
import {TitledPage, useBackHandler, useKept, useKeptSince, useUnsaved} from '@/ui/page';
import {CustomTabView} from '@/ui/tabs';
import {OvColors} from '@/ui/theme';
import {BudgetTab} from './BudgetTab';
import {draftActions, useWizard} from './draftStore';
import {listingIdsOf} from './campaignBody';
import {type CampaignDraft} from './records';
import {fetchMarrowinCampaignDetails, isSaved, isUnchanged} from './requests';
import {ReviewTab} from './ReviewTab';
import {mayDiscardDraft, saveDraft} from './saveDraft';
import {SelectListingsTab} from './SelectListingsTab';
import {targets, tracker} from './targets';
import {useTerms} from './useTerms';

const steps = [
  {key: 'SELECT_LISTINGS', title: 'SELECT LISTINGS'},
  {key: 'BUDGETING', title: 'BUDGETING'},
  {key: 'REVIEW', title: 'REVIEW & SUBMIT'},
] as const;

/** A new campaign has nothing to be loaded, unless it was saved when the seller was called away. */
async function loadCampaign(
  id?: string,
  begunId?: string,
): Promise<RequestResult<Campaign | null>> {
  if (id) return fetchMarrowinCampaignDetails(id);
  if (!begunId) return {data: null};
  const begun = await fetchMarrowinCampaignDetails(begunId);
  return begun.error?.httpStatus === 404 ? {data: null} : begun;
}

/** Whether the seller has entered something that the server does not have. */
const isWritten = (draft: CampaignDraft, firstIds: string[]) =>
  draft.saved ? !isSaved(draft) : !!draft.name || !isEqual(listingIdsOf(draft), firstIds);

type WizardProps = NonNullable<AdsScreens['PLACreateCampaign']> & {startAfresh: () => void};

/** Makes a campaign, or changes one, in three steps. */
function Wizard({campaignId, adGroups, onSuccess, startAfresh}: WizardProps) {
  const navigation = useNavigation();
  const firstIds = (adGroups ?? []).flatMap(({listingIds}) => listingIds);
  const name = `campaign/${campaignId ?? firstIds.join()}`;
  const kept = useKept<CampaignDraft>(name);
  const begunId = kept?.saved?.campaignInfo.id;
  const campaign = useLoadOnce(loadCampaign, campaignId, begunId);
  const {draft} = useWizard();
  const terms = useTerms();
  const [index, setIndex] = useState(0);

  const isLoaded = !campaign.loading && !campaign.error;
  const hasWork = draft ? isWritten(draft, firstIds) : undefined;
  const keptSince = useKeptSince(name, hasWork);
  const begin = useEffectEvent(() => {
    const newest = campaign.data ?? undefined;
    if (kept && isUnchanged(kept, newest) && !isSaved(kept, newest)) {
      draftActions.resume(kept, keptSince, newest);
    } else if (campaignId && newest) draftActions.beginEdit(newest);
    // What is new begins empty: a draft of it that was saved stays in the list.
    else draftActions.beginNew(adGroups);
  });
  useEffect(() => {
    if (!isLoaded) return;
    begin();
    return draftActions.end;
  }, [isLoaded]);

  // One that was never saved begins when the seller goes on with it.
  const work = hasWork ? {...draft, startDate: draft?.saved && draft.startDate} : undefined;
  const {send, end} = useUnsaved({name, work, ask: mayDiscardDraft});
  const save = () => saveDraft(send);
  useBackHandler(() => index > 0 && setIndex(index - 1));
  const go = (step: number, target: string) => () => {
    tracker.target(target).click();
    setIndex(step);
  };
  const finish = () => {
    onSuccess?.();
    if (navigation.isFocused()) navigation.goBack();
  };

  return (
    <TitledPage
      title={campaignId ? 'Edit Campaign' : 'New Campaign'}
      exit="cross"
      variant="form"
      tracker={{back: () => tracker.target(targets.Close).click()}}
      // The draft of a new one may be gone by now: then it begins without.
      request={campaignId || (begunId && !isLoaded) ? campaign : undefined}
      unsent={{
        since: keptSince,
        giveUp() {
          end();
          // A save without an answer may have changed what the shop has.
          startAfresh();
        },
      }}
      style={{backgroundColor: OvColors.White}}>
      {draft && (
        <CustomTabView
          theme="secondary"
          swipeEnabled={false}
          navigationState={{index, routes: [...steps]}}
          // Each step is left by its own buttons, which check it.
          onIndexChange={() => {}}
          renderScene={({route: {key}}) => {
            switch (key) {
              case 'SELECT_LISTINGS':
                return (
                  <SelectListingsTab
                    draft={draft}
                    terms={terms}
                    save={save}
                    onNext={go(1, targets.SelectListingsNext)}
                  />
                );
              case 'BUDGETING':
                return (
                  <BudgetTab
                    draft={draft}
                    save={save}
                    onPrev={go(0, targets.BudgetingPrevious)}
                    onNext={go(2, targets.BudgetingNext)}
                  />
                );
              case 'REVIEW':
                return (
                  <ReviewTab
                    draft={draft}
                    save={save}
                    onPrev={go(1, targets.ReviewPrevious)}
                    onSuccess={finish}
                  />
                );
            }
          }}
        />
      )}
      {terms.popup}
    </TitledPage>
  );
}

/** What is asked for while the wizard is open, say by a recommendation, starts afresh. */
function CreateCampaignPage({route: {params}}: ScreenProps<AdsScreens['PLACreateCampaign']>) {
  const [opened, setOpened] = useState({params, times: 1});
  const startAfresh = () => setOpened({params, times: opened.times + 1});
  if (opened.params !== params) startAfresh();
  return <Wizard key={opened.times} {...params} startAfresh={startAfresh} />;
}

export default withScreenTracking(CreateCampaignPage, tracker);
