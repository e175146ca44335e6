import {type ClaimsScreens, type ScreenProps} from '@/routes';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {useGQLQuery} from '@/runtime/graphql';
import {useAreaStack} from '@/shell/navigation';
import {Failure, StateMessage} from '@/ui/display';
import {snackbar} from '@/ui/overlays';
import {Page, TitledPage} from '@/ui/page';
import {GET_PRODUCT_TYPES, GET_TVG_CONFIG} from '../draft/requests';
import {DNE_UNSUPPORTED_ERROR_MSG, ITEM_NOT_FOUND, UNEXPECTED_ERROR_MSG} from '../shared/messages';
import {OrderItemCard} from '../shared/OrderItemCard';
import {type ReturnLine} from '../shared/requests.types';
import {lineIn, type Picked, SEARCH_CLAIM} from './requests';
import {type CheckedLine} from './requests.types';

const tracker = registerPage('TVG', 'Validation');

type Line = ReturnLine & CheckedLine;

const canClaim = ({claim_eligible, shipment_expectation}: Line) =>
  claim_eligible === true && shipment_expectation === 'expect';

/** Why there is no claim to file; nothing where the card says it already. */
function problemOf(line?: Line): string | undefined {
  if (!line) return ITEM_NOT_FOUND;
  if (line.shipment_expectation === 'dont_expect') return DNE_UNSUPPORTED_ERROR_MSG;
  return line.claim_eligible && !canClaim(line) ? UNEXPECTED_ERROR_MSG : undefined;
}

/** Asks whether the return can be claimed for now, and goes on to the form if so. */
function Check({picked}: {picked: Picked}) {
  const stack = useAreaStack<ClaimsScreens>();
  const [{data, loading, error}, {fetch}] = useGQLQuery(SEARCH_CLAIM, {
    variables: {searchBy: 'order_item_id', query: picked.order_item_id},
    fetchPolicy: 'no-cache',
    onCompleted(reply) {
      const returnDetails = lineIn(reply, picked);
      if (!returnDetails || !canClaim(returnDetails)) return;
      tracker.target('Return_Item').action('ELIGIBLE');
      stack.replace('TVGDraft', {returnDetails});
    },
    onError(error) {
      tracker.target('Return_Item').action('NOT_ELIGIBLE');
      snackbar.show({text: 'SomeThing Went Wrong Please Try Again', error});
    },
  });
  // The form begins with them.
  useGQLQuery(GET_TVG_CONFIG, {stands: true});
  useGQLQuery(GET_PRODUCT_TYPES, {stands: true});

  const line = lineIn(data, picked);
  // While the form opens, there is nothing to say.
  if (loading || (line && canClaim(line))) return <Page.Body loading />;
  if (error) {
    return <Failure message={error.message || UNEXPECTED_ERROR_MSG} onRetry={fetch} />;
  }
  const problem = problemOf(line);
  return (
    <Page.Scroll>
      {line && <OrderItemCard line={line} />}
      {problem && <StateMessage title={problem} />}
    </Page.Scroll>
  );
}

/** Between every way to pick a return and the form for its claim. */
function Eligibility({route}: ScreenProps<ClaimsScreens['TVGValidation']>) {
  const {order_item_id, ...rest} = route.params.returnDetails;
  return (
    <TitledPage title="New TVG Claim" tracker={tracker}>
      {order_item_id ? (
        <Check picked={{...rest, order_item_id}} />
      ) : (
        <StateMessage title={ITEM_NOT_FOUND} />
      )}
    </TitledPage>
  );
}

export default withScreenTracking(Eligibility, tracker);
