/*
 * Draws the card for the order item's value together with the drawer that lists its offers. The
 * drawer opens from the card's offers link, or at once when an offerId comes in.
 */
import {useState} from 'react';
import {ModalDrawer} from '@/ui/overlays';
import {KestovaOffers, type OffersQuestion} from './KestovaOffers';
import {SectionCard} from './SectionCard';
import {type Breakup, normalizeOrderItemData} from './sections';

interface OrderItemSectionProps {
  orderItem: NonNullable<Breakup['order_item_value']>;
  offers: OffersQuestion;
  /** The offer that the seller comes back from. */
  offerId?: string;
  isHeldOpen: boolean;
}

/** What the buyer paid, and who bore the offers on it. */
export function OrderItemSection({orderItem, offers, offerId, isHeldOpen}: OrderItemSectionProps) {
  const [isDrawerOpen, setDrawerOpen] = useState(Boolean(offerId));
  const [lastOffer, setLastOffer] = useState(offerId);
  // Follows a changed offerId during rendering, so the old drawer state isn't painted first.
  // Storing lastOffer ends the loop, as the next pass finds them equal. An unchanged id leaves a
  // drawer that the seller closed as it is.
  if (offerId !== lastOffer) {
    setLastOffer(offerId);
    setDrawerOpen(Boolean(offerId));
  }
  const closeDrawer = () => setDrawerOpen(false);

  const sections = normalizeOrderItemData(orderItem);
  return (
    <>
      <SectionCard
        headerText="Order Item Value"
        amount={orderItem.net_amount}
        name="Order Item Value Section"
        sections={sections}
        canOpen={sections.some(({amount}) => amount)}
        isHeldOpen={isHeldOpen}
        onViewOffers={() => setDrawerOpen(true)}
      />
      <ModalDrawer
        isActive={isDrawerOpen}
        closeDrawer={closeDrawer}
        DrawerComponent={<KestovaOffers question={offers} onLeave={closeDrawer} />}
      />
    </>
  );
}
