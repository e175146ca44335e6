import {useListingsNavigator} from '@/kits/listings';
import {EmptyHolder} from '@/ui/display';
import {TitledPage} from '@/ui/page';

/** Says that a link names no product, and leads to where there are some. */
export function MissingProduct({title}: {title: string}) {
  const [, {gotoCategorySearch}] = useListingsNavigator();
  return (
    <TitledPage title={title}>
      <EmptyHolder
        message="Something went wrong! This link names no product."
        action={{title: 'Search a product', onPress: () => gotoCategorySearch()}}
      />
    </TitledPage>
  );
}
