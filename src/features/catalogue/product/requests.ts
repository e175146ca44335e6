import {MakeRequest, type Optional} from '@/runtime/net';

export type Attributes = Optional<{title: string; attributes: {key: string; value: string}[]}>;

/** A product as it is shown in short. */
export type ProductBrief = Optional<{
  osn: string;
  brand: string;
  vertical: string;
  product_title: Optional<{title: string}>;
  product_images: Optional<{title: string; image_urls: string[]}>;
}>;

export type ProductSummary = ProductBrief &
  Optional<{
    product_identifiers: Attributes;
    mandatory_attributes: Attributes;
    stock_and_pricing: Attributes;
    variants_count: number;
    /** Whether the seller may sell it, and if not, why. */
    seller_eligibility: string;
    already_selling: boolean;
  }>;

export const fetchProduct = (osn: string) =>
  MakeRequest<ProductSummary>({path: '/listings/summary', params: {osn}});

export const fetchVariants = (osn: string, count: number) =>
  MakeRequest<{variation_products?: ProductBrief[] | null}>({
    path: '/product/variants',
    params: {osn, batch_no: 1, batch_size: count},
  });
