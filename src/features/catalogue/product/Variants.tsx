import {useLoad} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {Failure, Loader} from '@/ui/display';
import {ProductCard} from './ProductCard';
import {fetchVariants} from './requests';

/** The same product in other colours or sizes. */
export function Variants({osn, count}: {osn: string; count: number}) {
  const {data, loading, reload} = useLoad(fetchVariants, osn, count);
  const [, {goToListings}] = useAppNavigator();
  if (loading) return <Loader />;
  if (!data) {
    return <Failure message="Something went wrong in loading VARIANTS data" onRetry={reload} />;
  }
  return data.variation_products?.map(product => (
    <ProductCard
      key={product.osn}
      product={product}
      onPress={() => goToListings({screen: 'OSNDetails', params: {osn: product.osn ?? ''}})}
    />
  ));
}
