import {useState} from 'react';
import {usePaginationReq} from '@/runtime/net';
import {useHeld} from '@/runtime/util';
import {useAppNavigator} from '@/shell/navigation';
import {useToday} from '@/ui/dates/useToday';
import {Flex} from '@/ui/layout';
import {Pagination} from '@/ui/lists';
import {snackbar, useHelperViews} from '@/ui/overlays';
import {targets, tracker} from '../home/targets';
import {readPaymentLink} from '../shared/paymentLink';
import {TRANSACTION_UNKNOWN} from '../shared/texts';
import {
  CURRENT_MONTH,
  CUSTOM,
  type DurationOption,
  getPaymentDurationFilters,
  type Period,
} from './durations';
import {PreviousSummary} from './PreviousSummary';
import {fetchSettlementsData, type Settlement, settlementList} from './requests';
import {SettlementCard} from './SettlementCard';

/** What has been paid in the current month, or in a period of the seller's choice. */
export function PreviousPayments() {
  const [period, setPeriod] = useState<Period>();
  const [chosenId, setChosenId] = useState(CURRENT_MONTH);
  const durations = getPaymentDurationFilters(useToday(), period);
  const chosen = durations.find(({id}) => id === chosenId) ?? durations[0];
  const settlements = usePaginationReq(fetchSettlementsData, settlementList);
  const hasLoaded = !!useHeld(settlements.request.data);
  const [, {goToPayments}] = useAppNavigator();
  const {dateRangePicker} = useHelperViews();

  function choose(duration: DurationOption) {
    tracker.target(targets.FILTERS).click();
    if (duration.id !== CUSTOM) return setChosenId(duration.id);
    dateRangePicker.show({
      onChange(picked) {
        setPeriod(picked);
        setChosenId(CURRENT_MONTH);
      },
    });
  }

  function open({action_link}: Settlement) {
    if (!action_link) return snackbar.show({text: TRANSACTION_UNKNOWN});
    const {context, settlementType} = readPaymentLink(action_link);
    tracker.target(`${targets.TRANSACTIONS}_${context}_${settlementType}`).click();
    goToPayments({screen: 'TransactionsList', params: {actionLink: action_link}});
  }

  return (
    <Flex>
      <PreviousSummary
        durations={durations}
        chosen={chosen}
        onSelect={hasLoaded ? choose : undefined}
      />
      <Pagination
        {...settlements}
        params={{start_date: chosen.startDate, end_date: chosen.endDate}}
        refreshOnMount
        renderItem={({item}) => <SettlementCard settlement={item} onPress={() => open(item)} />}
      />
    </Flex>
  );
}
