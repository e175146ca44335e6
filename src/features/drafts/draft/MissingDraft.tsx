import {useAppNavigator} from '@/shell/navigation';
import {Button} from '@/ui/buttons';
import {StateMessage} from '@/ui/display';

/** For ways to what has been deleted since, or sold. */
export function MissingDraft() {
  const [, {goToListings}] = useAppNavigator();
  return (
    <StateMessage title="This draft is no longer there.">
      <Button
        variant="outline"
        onPress={() => goToListings({screen: 'ListingsSummary', params: {tab: 'OFF_STORE'}})}>
        VIEW LISTINGS IN PROGRESS
      </Button>
    </StateMessage>
  );
}
