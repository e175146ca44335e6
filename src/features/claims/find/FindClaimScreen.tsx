import {StyleSheet} from 'react-native';
import {type ClaimsScreens, type ScreenProps} from '@/routes';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {Text} from '@/ui/text';
import {type ReturnLine} from '../shared/requests.types';
import {mayClaim} from '../shared/risk';
import {RiskProfileBanner} from '../shared/RiskProfileBanner';
import {TVGCard} from '../shared/TVGCard';
import {IdSearchPage} from './IdSearchPage';
import {KeptByBuyerNote} from './KeptByBuyerNote';
import {useIdSearch} from './useIdSearch';
import {useOpenLine} from './useOpenLine';

const tracker = registerPage('TVG', 'SearchIssue');

/** Shorter texts are no id. */
const readId = (text: string) => (text.length > 10 ? text.trim() : undefined);

/** Finds a return, or the claim for it, by any of their ids. */
function FindClaim({route}: ScreenProps<ClaimsScreens['TVGSearchIssue']>) {
  const {riskProfile} = route.params ?? {};
  const search = useIdSearch({tracker, readId});
  const openLine = useOpenLine({mayClaim: mayClaim(riskProfile)});
  const {text, lines} = search;

  const open = (line: ReturnLine) => {
    tracker.target('Ticket').click();
    openLine(line);
  };
  return (
    <IdSearchPage
      search={search}
      tracker={tracker}
      placeholder="Enter Order ID / Claim ID / Order Item ID "
      notice={<RiskProfileBanner riskProfile={riskProfile} />}>
      {readId(text) === undefined && (
        <Text style={styles.hint}>
          Search with Order ID / Claim ID / Order Item ID / Incident ID...
        </Text>
      )}
      {lines?.length === 0 && (
        <Text style={styles.hint}>
          {`No record found for '${text}'.\nPlease check the id and search again.`}
        </Text>
      )}
      {lines?.map(line => (
        <TVGCard key={line.order_item_id} issue={line} onPress={() => open(line)} />
      ))}
      <KeptByBuyerNote lines={lines ?? []} />
    </IdSearchPage>
  );
}

export default withScreenTracking(FindClaim, tracker);

const styles = StyleSheet.create({
  hint: {marginTop: 24, marginHorizontal: 12, textAlign: 'center'},
});
