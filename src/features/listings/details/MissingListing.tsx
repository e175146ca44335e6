import {useListingsNavigator} from '@/kits/listings';
import {Button} from '@/ui/buttons';
import {EmptyList} from '@/ui/lists';
import {Column} from '@/ui/layout';

/** For links to what has been deleted, or belongs to another shop. */
export function MissingListing() {
  const [, {gotoListingsSummary}] = useListingsNavigator();
  return (
    <Column align="center">
      <EmptyList message="This listing is no longer there." />
      <Button variant="outline" onPress={() => gotoListingsSummary()}>
        VIEW LISTINGS
      </Button>
    </Column>
  );
}
