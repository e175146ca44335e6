import {type PageTracker} from '@/runtime/analytics';
import {useAppNavigator} from '@/shell/navigation';
import {type FoundLine, type ReturnLine} from '../shared/requests.types';

/** From a return that was found to its claim, or to a new one where that is possible. */
export function useOpenLine(target: ReturnType<PageTracker['target']>, mayClaim = true) {
  const [, {goToTVG}] = useAppNavigator();
  return (line: ReturnLine & FoundLine) => {
    const {auto_payout, claim_details, claim_eligible, shipment_expectation} = line;
    const claimId = claim_details?.claim_id;
    const isClaimable =
      !auto_payout && claim_eligible && !claim_details && shipment_expectation === 'expect';
    if (isClaimable && !mayClaim) return;
    target.click();
    if (isClaimable) goToTVG({screen: 'TVGValidation', params: {returnDetails: line}});
    else if (claimId && !auto_payout) goToTVG({screen: 'TVGTicketDetails', params: {claimId}});
  };
}
