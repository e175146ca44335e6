import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {keyOf} from '../shared/requests';
import {mayClaim, useRiskProfile} from '../shared/risk';
import {RiskProfileBanner} from '../shared/RiskProfileBanner';
import {TVGCard} from '../shared/TVGCard';
import {IdSearchPage} from './IdSearchPage';
import {useIdSearch} from './useIdSearch';
import {useOpenLine} from './useOpenLine';

const tracker = registerPage('TVG', 'SearchIssue');

/** Shorter texts are no id. */
const readId = (text: string) => (text.length > 10 ? text.trim() : undefined);

/** Finds a return, or the claim for it, by any of their ids. */
function FindClaim() {
  const riskProfile = useRiskProfile();
  const search = useIdSearch({tracker, readId});
  const open = useOpenLine(tracker.target('Ticket'), mayClaim(riskProfile));
  const {text, lines} = search;
  const hint =
    readId(text) === undefined
      ? 'Search with Order ID / Claim ID / Order Item ID / Incident ID...'
      : lines?.length === 0 &&
        `No record found for '${text}'.\nPlease check the id and search again.`;
  return (
    <IdSearchPage
      search={search}
      tracker={tracker}
      placeholder="Enter Order ID / Claim ID / Order Item ID "
      notice={<RiskProfileBanner riskProfile={riskProfile} />}
      hint={hint}>
      {lines?.map(line => (
        <TVGCard key={keyOf(line)} issue={line} onPress={() => open(line)} />
      ))}
    </IdSearchPage>
  );
}

export default withScreenTracking(FindClaim, tracker);
