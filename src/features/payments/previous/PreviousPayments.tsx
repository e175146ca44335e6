import {useState} from 'react';
import {usePaginationReq} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {Flex} from '@/ui/layout';
import {Pagination} from '@/ui/lists';
import {snackbar, useHelperViews} from '@/ui/overlays';
import {targets, tracker} from '../home/targets';
import {readPaymentLink} from '../shared/paymentLink';
import {TRANSACTION_UNKNOWN} from '../shared/texts';
import {CUSTOM, type DurationOption, getPaymentDurationFilters} from './durations';
import {PreviousSummary} from './PreviousSummary';
import {fetchSettlementsData, type Settlement, settlementList} from './requests';
import {SettlementCard} from './SettlementCard';

/** What has been paid in the current month, or in a period of the seller's choice. */
export function PreviousPayments() {
  const [durations, setDurations] = useState(getPaymentDurationFilters);
  const [chosen, setChosen] = useState(durations[0]);
  const settlements = usePaginationReq(fetchSettlementsData, settlementList);
  const [, {goToPayments}] = useAppNavigator();
  const {dateRangePicker} = useHelperViews();

  function choose(duration: DurationOption) {
    tracker.target(targets.FILTERS).click();
    if (duration.id !== CUSTOM) return setChosen(duration);
    dateRangePicker.show({
      onChange(period) {
        const renewed = getPaymentDurationFilters(period);
        setDurations(renewed);
        setChosen(renewed[0]);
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
        onSelect={settlements.request.data ? choose : undefined}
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
