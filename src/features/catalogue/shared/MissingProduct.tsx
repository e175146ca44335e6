import {useAppNavigator} from '@/shell/navigation';
import {EmptyHolder} from '@/ui/display';

/** Stands for a product that is gone, or that a link does not name; leads to where there are some. */
export function MissingProduct() {
  const [, {goToListings}] = useAppNavigator();
  return (
    <EmptyHolder
      message="Sorry, there is no such product."
      action={{
        title: 'Search a product',
        onPress: () => goToListings({screen: 'CategorySearch'}),
      }}
    />
  );
}
