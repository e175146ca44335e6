import {useState} from 'react';
import {type AdGroup, type Campaign, type CampaignBudgetType, type CostModel} from '@/kits/ads';
import {useAction} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {tellFormErrors} from '@/ui/forms';
import {CheckboxOptionItem, Field, Input} from '@/ui/inputs';
import {BackdropLoader} from '@/ui/overlays';
import {Page} from '@/ui/page';
import {RupeeIcon} from '../shared/icons';
import {AdGroupsList} from './AdGroupsList';
import {budgetError, durationError} from './budget';
import {CampaignDurationSelection} from './CampaignDurationSelection';
import {budgetRules, isDraftCampaign} from './campaignBody';
import {draftActions, useWizard} from './draftStore';
import {type Option, OptionsField} from './OptionsField';
import {type CampaignDraft} from './records';
import {TabNavigator} from './TabNavigator';
import {targets, tracker} from './targets';

const costModels: Option<CostModel>[] = [
  {
    id: 'CPC',
    title: 'CPC',
    description: 'CPC campaigns help you to achieve visibility for your ads',
  },
  {
    id: 'ROI',
    title: 'Smart ROI',
    description:
      'Your campaign will be optimised to achieve the ROI you set for each of the ad groups',
  },
];

const budgetTypes: Option<CampaignBudgetType>[] = [
  {
    id: 'TOTAL_BUDGET',
    title: 'Total Budget',
    description: 'Campaign will remain active until the allocated budget is exhausted.',
  },
  {
    id: 'DAILY_BUDGET',
    title: 'Daily Budget',
    description: 'Assign budget per day to be spent on campaign',
  },
];

interface BudgetTabProps {
  draft: CampaignDraft;
  save: () => Promise<Campaign | undefined>;
  onPrev: () => void;
  onNext: () => void;
}

/** Second step: how the campaign bids, when it runs and what it may cost. */
export function BudgetTab({draft, save, onPrev, onNext}: BudgetTabProps) {
  const {costModel, budgetType, budget, startDate, endDate, pacing, adGroups} = draft;
  const isRunning = !isDraftCampaign(draft);
  const isCPC = costModel === 'CPC';
  /** A campaign that came with a daily budget may have been paced, so it is offered there, too. */
  const [offersPacing, setOffersPacing] = useState(true);
  const {isPricing} = useWizard();
  const [, {goToPLA}] = useAppNavigator();

  const errors = {duration: durationError(draft), budget: budgetError(draft)};
  const isValid = !errors.duration && !errors.budget;

  const {busy, run: goOn} = useAction(async () => {
    if (!isValid) return tellFormErrors();
    if (isRunning || (await save())) onNext();
  });
  const editAdGroup = (adGroup: AdGroup) => {
    tracker.target(targets.BudgetingAdGroup).click();
    if (isValid) goToPLA({screen: 'PLAEditAdGroup', params: {adGroup}});
    else tellFormErrors();
  };

  return (
    <Page.Scroll>
      <Field label="Campaign Type">
        <OptionsField
          options={costModels}
          value={costModel}
          disabled={isRunning}
          onChange={chosen => {
            setOffersPacing(true);
            draftActions.setCostModel(chosen);
          }}
        />
      </Field>
      <Field label="Campaign Duration" error={errors.duration}>
        <CampaignDurationSelection
          value={{startDate, endDate}}
          isRunning={isRunning}
          budgetType={budgetRules(draft).budgetType}
          onChange={duration => {
            tracker.target(targets.CampaignDuration).change();
            draftActions.set({
              endDate: undefined,
              ...duration,
              pacing: duration.endDate ? pacing : 'NONE',
            });
          }}
        />
      </Field>
      {isCPC && (
        <Field label="Budget Type">
          <OptionsField
            options={budgetTypes}
            value={budgetType}
            disabled={isRunning}
            onChange={chosen => {
              setOffersPacing(chosen === 'TOTAL_BUDGET');
              draftActions.set({budgetType: chosen});
            }}
          />
        </Field>
      )}
      <Field
        label="Budget & Schedule"
        description="Enter the budget for the overall campaign here, this will be used for your ad groups."
        error={errors.budget}>
        <Input
          keyboardType="numeric"
          LeftIcon={<RupeeIcon size={16} />}
          value={budget}
          onChangeText={text => draftActions.set({budget: text})}
        />
      </Field>
      {isCPC && offersPacing && (
        <Field>
          <CheckboxOptionItem
            title="Equally divide the budget for all days"
            description="Set ad groups budget will be distributed equally throughout the set time period. This option is available only if end date time is specified"
            selected={pacing === 'EVEN'}
            disabled={!endDate}
            onPress={() => draftActions.set({pacing: pacing === 'EVEN' ? 'NONE' : 'EVEN'})}
          />
        </Field>
      )}
      <Field label="Ad Groups">
        <AdGroupsList adGroups={adGroups ?? []} onItemPress={editAdGroup} />
      </Field>
      <TabNavigator onPrev={onPrev} nextLoading={busy || isPricing} onNext={() => void goOn()} />
      <BackdropLoader visible={busy} />
    </Page.Scroll>
  );
}
