import {ListingCard} from '@/kits/listingCard';
import {type ListingRecord} from '@/kits/listings';
import {OrderCardLayout} from '@/ui/display';
import {getUrl} from '@/ui/format';
import {type CardReply} from '../detail';

/** The same product in other sizes, colours ... */
export const VariantsTab = ({reply}: {reply: CardReply}) =>
  ((reply.cards ?? []) as ListingRecord[]).map((variant, index) => (
    <OrderCardLayout key={variant.key ?? index}>
      <ListingCard isSummary isVariant data={variant} imageUrl={getUrl(variant.imageUrl)} />
    </OrderCardLayout>
  ));
