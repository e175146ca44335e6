import {ISSUE_STATUS, StatusBadge} from '@/ui/display';
import {Row} from '@/ui/layout';
import {type ShipmentOrder} from '../shared/shipment';

/** How far an order item has come, and how it is paid. */
export function Badges({order_state_display, payment_type}: ShipmentOrder) {
  const badges = [
    {type: ISSUE_STATUS.WARN, value: order_state_display},
    {type: ISSUE_STATUS.INFO, value: payment_type},
  ];
  return (
    <Row justify="flex-start" wrap="wrap" spacing={8}>
      {badges.map(
        ({type, value}) =>
          value && (
            <StatusBadge key={type} type={type}>
              <StatusBadge.Text>{value}</StatusBadge.Text>
            </StatusBadge>
          ),
      )}
    </Row>
  );
}
