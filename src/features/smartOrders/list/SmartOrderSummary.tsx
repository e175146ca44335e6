import {useState} from 'react';
import {View} from 'react-native';
import {Badges, ItemChips, Line, OrderMessages, ShippedProductCard} from '@/kits/shipmentCard';
import {rupees} from '@/ui/format';
import {type TutorialStep, TutorialView} from '@/ui/tutorial';
import {type SmartOrder} from '../records/smartOrder';
import {OrderPanels} from './OrderPanels';
import {SupportTicketRow} from './SupportTicketRow';
import {targets, tracker} from './targets';

interface SmartOrderSummaryProps {
  order: SmartOrder;
  /** Opens the order. */
  onPress?: () => void;
  /** Texts take all the room that they need. */
  showFullTitle?: boolean;
  showSupportTicket?: boolean;
  tutorialSteps?: {items: TutorialStep; support_ticket: TutorialStep};
}

/** One shipment: its items, and what the seller should know of them. */
export function SmartOrderSummary({
  order: {badges, listings, messages},
  onPress,
  showFullTitle = false,
  showSupportTicket = false,
  tutorialSteps,
}: SmartOrderSummaryProps) {
  const [chosen, setChosen] = useState(0);
  // After a refresh there may be fewer.
  const {panels, ...item} = listings[chosen] ?? listings[0];

  const choose = (index: number) => {
    tracker.target(`${targets.Order_Item}_${index + 1}`).click();
    setChosen(index);
  };
  const chips = <ItemChips count={listings.length} chosen={chosen} onChoose={choose} />;
  return (
    <View>
      <Badges badges={badges} />
      {tutorialSteps && listings.length > 1 ? (
        <TutorialView {...tutorialSteps.items}>{chips}</TutorialView>
      ) : (
        chips
      )}
      <ShippedProductCard
        listing={item.product}
        titleLines={showFullTitle ? undefined : 2}
        onPress={onPress}>
        <Line
          label="Selling Price"
          value={item.sellingPrice == null ? null : rupees(item.sellingPrice)}
        />
        <Line label="Item ID" value={item.itemId} strong />
        <Line label="Order ID" value={item.orderId} strong />
        <Line label="Order Date" value={item.orderDate} />
      </ShippedProductCard>
      <OrderPanels panels={panels} />
      <OrderMessages messages={messages} />
      {showSupportTicket && (
        <SupportTicketRow
          hasDivider={messages.length === 0}
          tutorialStep={tutorialSteps?.support_ticket}
        />
      )}
    </View>
  );
}
