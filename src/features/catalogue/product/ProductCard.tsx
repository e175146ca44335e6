import {type ReactNode} from 'react';
import {capitalizeSnakeCase} from '@/ui/format';
import {Text} from '@/ui/text';
import {ProductRow} from '../shared/ProductRow';
import {type ProductBrief} from './requests';

interface ProductCardProps {
  product: ProductBrief;
  onPress?: () => void;
  /** Further lines. */
  children?: ReactNode;
}

export const ProductCard = ({
  product: {osn, brand, vertical, product_title, product_images},
  onPress,
  children,
}: ProductCardProps) => (
  <ProductRow
    title={product_title?.title}
    imageUrl={product_images?.image_urls?.[0]}
    onPress={onPress}>
    {brand ? <Text>{`Brand: ${brand}`}</Text> : null}
    {vertical ? <Text>{`Vertical: ${capitalizeSnakeCase(vertical)}`}</Text> : null}
    {osn ? <Text selectable>{`OSN: ${osn}`}</Text> : null}
    {children}
  </ProductRow>
);
