import {useListingsNavigator} from '@/kits/listings';
import {Button} from '@/ui/buttons';
import {StateMessage} from '@/ui/display';

/** For links to what has been deleted, or belongs to another shop. */
export function MissingListing() {
  const [, {gotoListingsSummary}] = useListingsNavigator();
  return (
    <StateMessage title="This listing is no longer there.">
      <Button variant="outline" onPress={() => gotoListingsSummary()}>
        VIEW LISTINGS
      </Button>
    </StateMessage>
  );
}
