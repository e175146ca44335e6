import {StyleSheet, View} from 'react-native';
import {IncidentLine} from '@/kits/conversation';
import {type Optional} from '@/runtime/net';
import {CardLayout} from '@/ui/display';
import {formatMoment, rupees} from '@/ui/format';
import {Row, WithPress} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors, orvantaPalette as palette} from '@/ui/theme';
import {ClaimTicketStatusBadge} from './ClaimTicketStatusBadge';
import {ProductPicture} from './ProductPicture';
import {ResultNotes} from './ResultNotes';
import {isUndecided, labelOf} from './statuses';

/** A claim, or a return with the claim that there may be for it. */
type Issue = Optional<{
  status: string;
  order_item_id: string;
  order_id: string;
  warehouse_code: string;
  claim_type: string;
  sku: string;
  product_image: string;
  claim_id: string;
  approved_amount: number;
  created_at: string;
  updated_at: string;
  auto_payout: boolean;
  claim_eligible_reason: string;
  claim_details: Optional<{claim_id: string; claim_amount: number; claim_status: string}>;
}>;

const claimTypes: Record<string, string> = {RECOVER: 'Recovery from Seller', PAY: 'Pay to Seller'};

/** What the claim brings, once that is decided; the seller may also have to pay. */
function approvedAmount({claim_details, claim_type, status, approved_amount}: Issue) {
  if (claim_details) {
    const {claim_amount, claim_status} = claim_details;
    return claim_amount && !isUndecided(claim_status) ? {text: rupees(claim_amount)} : undefined;
  }
  if (!approved_amount || isUndecided(status)) return undefined;
  const isOwed = claim_type === 'RECOVER';
  return {text: rupees(isOwed ? -approved_amount : approved_amount), isOwed};
}

function IssueCard({issue}: {issue: Issue}) {
  const {status, claim_details, claim_type, updated_at} = issue;
  const states = [status, claim_details?.claim_status].filter(state => state != null);
  const amount = approvedAmount(issue);
  const updated = formatMoment(updated_at);
  return (
    <CardLayout style={styles.card}>
      <Row justify="space-between" wrap="wrap" spacing={8}>
        <Row spacing={8} wrap="wrap">
          {states.map(state => (
            <ClaimTicketStatusBadge key={state} type={state}>
              {labelOf(state).toUpperCase()}
            </ClaimTicketStatusBadge>
          ))}
        </Row>
        {updated ? <Text type={TextType.CAPTION}>{`Updated: ${updated}`}</Text> : null}
      </Row>
      <Row align="flex-start" spacing={8}>
        <View style={styles.facts}>
          {amount && (
            <Text selectable fontWeight="500">
              {'Approved Amount: '}
              <Text color={amount.isOwed ? palette.RED_DARK : palette.GREEN_DARK}>
                {amount.text}
              </Text>
            </Text>
          )}
          <Text selectable>
            {issue.order_item_id
              ? `Order Item ID: ${issue.order_item_id}`
              : `Claim Type: ${claimTypes[claim_type ?? ''] ?? claim_type ?? ''}`}
          </Text>
          <Text selectable>
            {issue.order_id
              ? `Order ID: ${issue.order_id}`
              : `Warehouse: ${issue.warehouse_code ?? ''}`}
          </Text>
          <Text selectable>
            {'SKU: '}
            <Text fontWeight="600" color={OvColors.GreyText}>
              {issue.sku}
            </Text>
          </Text>
        </View>
        <ProductPicture url={issue.product_image} />
      </Row>
      <IncidentLine date={issue.created_at} ids={[issue.claim_id, claim_details?.claim_id]} />
      <ResultNotes {...issue} />
    </CardLayout>
  );
}

export const TVGCard = WithPress(IssueCard);

const styles = StyleSheet.create({
  card: {gap: 8},
  facts: {flex: 1, gap: 2},
});
