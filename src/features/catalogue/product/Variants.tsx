import {useListingsNavigator} from '@/kits/listings';
import {useLoad} from '@/runtime/net';
import {Loader} from '@/ui/display';
import {ListError} from '@/ui/lists';
import {ProductCard} from './ProductCard';
import {fetchVariants} from './requests';

/** The same product in other colours or sizes. */
export function Variants({osn, count}: {osn: string; count: number}) {
  const {data, loading, reload} = useLoad(fetchVariants, osn, count);
  const [, {gotoOSNDetails}] = useListingsNavigator();
  if (loading) return <Loader />;
  if (!data) {
    return <ListError message="Something went wrong in loading VARIANTS data" onRetry={reload} />;
  }
  return data.variation_products?.map(product => (
    <ProductCard
      key={product.osn}
      product={product}
      onPress={() => gotoOSNDetails({osn: product.osn ?? ''})}
    />
  ));
}
