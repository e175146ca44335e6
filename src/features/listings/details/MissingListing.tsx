import {useAppNavigator} from '@/shell/navigation';
import {Button} from '@/ui/buttons';
import {StateMessage} from '@/ui/display';

/** For links to what has been deleted, or belongs to another shop. */
export function MissingListing() {
  const [, {goToListings}] = useAppNavigator();
  return (
    <StateMessage title="This listing is no longer there.">
      <Button variant="outline" onPress={() => goToListings({screen: 'ListingsSummary'})}>
        VIEW LISTINGS
      </Button>
    </StateMessage>
  );
}
