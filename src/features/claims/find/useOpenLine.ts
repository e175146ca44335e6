import {type PageTracker} from '@/runtime/analytics';
import {useAppNavigator} from '@/shell/navigation';
import {type ReturnLine} from '../shared/requests.types';

/** From a return that was found to its claim, or to a new one where that is possible. */
export function useOpenLine(target: ReturnType<PageTracker['target']>, mayClaim = true) {
  const [, {goToTVG}] = useAppNavigator();
  return (line: ReturnLine) => {
    const {auto_payout, claim_details, claim_eligible, shipment_expectation} = line;
    target.click();
    if (auto_payout) return;
    const claimId = claim_details?.claim_id;
    if (claimId) goToTVG({screen: 'TVGTicketDetails', params: {claimId}});
    else if (mayClaim && claim_eligible && !claim_details && shipment_expectation === 'expect') {
      goToTVG({screen: 'TVGValidation', params: {returnDetails: line}});
    }
  };
}
