import {useAppNavigator} from '@/shell/navigation';
import {EmptyHolder} from '@/ui/display';
import {TitledPage} from '@/ui/page';

/** Stands for a product that is gone, or that a link does not name; leads to where there are some. */
export function MissingProduct({title}: {title: string}) {
  const [, {goToListings}] = useAppNavigator();
  return (
    <TitledPage title={title}>
      <EmptyHolder
        message="Sorry, there is no such product."
        action={{
          title: 'Search a product',
          onPress: () => goToListings({screen: 'CategorySearch'}),
        }}
      />
    </TitledPage>
  );
}
