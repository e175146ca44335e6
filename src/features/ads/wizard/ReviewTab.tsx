import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {type Campaign, useWallet} from '@/kits/ads';
import {useAction, useRequest} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {rupees} from '@/ui/format';
import {Column} from '@/ui/layout';
import {BackdropLoader} from '@/ui/overlays';
import {Page} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {getReadableCampaignDuration} from '../shared/dates';
import {useStatusChange} from '../shared/toggle';
import {AdGroupReview} from './AdGroupReview';
import {paymentOf} from './budget';
import {budgetRules} from './campaignBody';
import {useWizard} from './draftStore';
import {FieldValue} from './FieldValue';
import {type CampaignDraft} from './records';
import {commitCampaign, fetchMarrowinCampaignDetails} from './requests';
import {TabNavigator} from './TabNavigator';
import {targets, tracker} from './targets';

const Section = ({title, children}: {title: string; children: ReactNode}) => (
  <Column spacing={8} style={styles.section}>
    <Text type={TextType.SUBHEAD} role="heading" color={OvColors.Black} fontWeight="bold">
      {title}
    </Text>
    {children}
  </Column>
);

const DailyBudgetRegulations = () => (
  <Column spacing={8} style={styles.notes}>
    <Text type={TextType.FIELD_DESCRIPTION}>
      The above breakdown and deductions are based on at least 1 day&apos;s budget, for a daily
      budgeted campaign
    </Text>
    <Text type={TextType.FIELD_DESCRIPTION}>
      Please note that the daily budget above will be automatically deducted every day from your
      advertising wallet (Free Credits, Top-up and COD) to keep the campaign running
    </Text>
  </Column>
);

function PaymentBreakdown({
  payment: {budget, paid, deduction, payable},
  isDaily,
}: {
  payment: ReturnType<typeof paymentOf>;
  isDaily: boolean;
}) {
  return (
    <>
      <FieldValue label={isDaily ? 'Daily Budget' : 'Total Budget'} value={rupees(budget)} />
      {isDaily && (
        <Text type={TextType.CAPTION}>
          You will spend{' '}
          <Text type={TextType.CAPTION} fontWeight="bold">
            Approx. {rupees(Math.floor(budget * 7))} per week.
          </Text>
        </Text>
      )}
      {paid > 0 && <FieldValue label="Previous Payment" value={rupees(paid)} />}
      <FieldValue label="Wallet Deductions" value={rupees(deduction)} />
      <FieldValue
        isBold
        label="Amount Payable"
        value={payable === undefined ? rupees(payable) : `${rupees(payable)} (Inc. Service Taxes)`}
      />
      {isDaily && <DailyBudgetRegulations />}
    </>
  );
}

interface ReviewTabProps {
  draft: CampaignDraft;
  save: () => Promise<Campaign | undefined>;
  onPrev: () => void;
  onSuccess: () => void;
}

/** Last step: all of it once more, what it costs now, and the start. */
export function ReviewTab({draft, save, onPrev, onSuccess}: ReviewTabProps) {
  const {placements} = useWizard();
  const wallet = useWallet();
  const [, {goToPLA}] = useAppNavigator();
  const commit = useStatusChange(commitCampaign);

  // A start that failed may have been paid all the same: until the campaign tells, nobody knows what is due.
  const [started, {fetch: lookAtCampaign}] = useRequest(fetchMarrowinCampaignDetails);
  const mayBePaid = started.loading || !!started.error;
  const payment = paymentOf(
    {...draft, saved: started.data ?? draft.saved},
    mayBePaid ? null : wallet.balance?.available_amount,
  );
  // Money is added for what is due now; what the wallet covered can be paid again at once.
  const isAwaited = wallet.loading && !mayBePaid && payment.payable !== 0;
  const isDaily = budgetRules(draft).budgetType === 'DAILY_BUDGET';

  const {busy, run: submit} = useAction(async () => {
    tracker.target(targets.ReviewPayNCreate).click();
    const saved = await save();
    if (!saved) return;
    const isDone = await commit.run(saved);
    const result = tracker.target(targets.ReviewSubmit);
    if (!isDone) {
      result.failure();
      void lookAtCampaign(saved.campaignInfo.id);
      return;
    }
    result.success();
    onSuccess();
  });
  const addMoney = () => {
    tracker.target(targets.ReviewAddMoney).click();
    goToPLA({screen: 'PLAWalletDetails', params: {flow: 'ADD_MONEY', amount: payment.payable}});
  };

  return (
    <Page.Scroll>
      <Section title="Campaign Details">
        <FieldValue label="Name" value={draft.name} />
        <FieldValue label="Type" value={draft.costModel} />
        <FieldValue
          label="Duration"
          value={getReadableCampaignDuration(draft.startDate, draft.endDate)}
        />
        <FieldValue label="Budget" value={rupees(payment.budget)} />
      </Section>
      <Section title="Products & Budget">
        <AdGroupReview
          adGroups={draft.adGroups ?? []}
          costModel={draft.costModel}
          placements={placements.data ?? []}
        />
      </Section>
      <Section title="Payment BreakDown">
        <PaymentBreakdown payment={payment} isDaily={isDaily} />
      </Section>
      <TabNavigator
        onPrev={onPrev}
        nextBtnTitle={payment.payable ? 'ADD MONEY' : 'PAY & CREATE'}
        nextLoading={busy || isAwaited}
        onNext={payment.payable ? addMoney : () => void submit()}
      />
      <BackdropLoader visible={busy} />
    </Page.Scroll>
  );
}

const styles = StyleSheet.create({
  section: {
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
  },
  notes: {
    padding: 12,
    borderWidth: 1,
    borderColor: OvColors.YellowDark,
    borderRadius: 4,
    backgroundColor: OvColors.YellowLight,
  },
});
