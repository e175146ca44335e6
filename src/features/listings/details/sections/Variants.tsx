import {ListingCard} from '@/kits/listingCard';
import {type ListingRecord} from '@/kits/listings';
import {OrderCardLayout} from '@/ui/display';
import {getUrl} from '@/ui/format';

/** The same product in other sizes, colours ... */
export const Variants = ({variants}: {variants: readonly ListingRecord[]}) =>
  variants.map((variant, index) => (
    <OrderCardLayout key={variant.key ?? index}>
      <ListingCard isSummary isVariant data={variant} imageUrl={getUrl(variant.imageUrl)} />
    </OrderCardLayout>
  ));
