import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Card} from '@/ui/display';
import {formatMoment, rupees} from '@/ui/format';
import {Chevron} from '@/ui/icons';
import {PressableRow, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {orvantaPalette as palette} from '@/ui/theme';
import {ClaimTicketStatusBadge} from '../shared/ClaimTicketStatusBadge';
import {ProductPicture} from '../shared/ProductPicture';
import {isUndecided, labelOf} from '../shared/statuses';
import {type Claim} from './requests.types';

const returnTypes: Record<string, string> = {courier_return: 'Courier Return'};

/** What a claim is about, and on demand all there is to know. */
export function ClaimDetailsHeader({claim}: {claim: Claim}) {
  const {status, claim_amount, return_type} = claim;
  const [isExpanded, setExpanded] = useState(false);
  const created = formatMoment(claim.created_at);
  const more = [
    ['Claim ID', claim.claim_id],
    ['Return Type', returnTypes[return_type ?? ''] ?? return_type],
    ['Return ID', claim.return_id],
    ['Created On', created],
  ];
  return (
    <Card style={styles.card}>
      {status && (
        <ClaimTicketStatusBadge type={status}>
          {labelOf(status).toUpperCase()}
        </ClaimTicketStatusBadge>
      )}
      <Row align="flex-start" spacing={8}>
        <View style={styles.facts}>
          <Text selectable color={palette.BLACK_DARK}>
            {claim.product_details}
          </Text>
          <Text selectable>
            {'SKU: '}
            <Text fontWeight="500">{claim.sku}</Text>
          </Text>
          <Text selectable type={TextType.CAPTION}>{`Order ID: ${claim.order_id ?? ''}`}</Text>
          <Text selectable type={TextType.CAPTION}>
            {`Order Item ID: ${claim.order_item_id ?? ''}`}
          </Text>
        </View>
        <ProductPicture url={claim.product_image} />
      </Row>
      <PressableRow
        justify="flex-start"
        aria-expanded={isExpanded}
        onPress={() => setExpanded(!isExpanded)}
        style={styles.toggle}>
        <Text color={palette.BLUE_DARK}>More Details</Text>
        <Chevron isOpen={isExpanded} color={palette.BLUE_DARK} />
      </PressableRow>
      {isExpanded && (
        <>
          <Row justify="flex-start" spacing={16} wrap="wrap">
            {claim_amount && !isUndecided(status) ? (
              <Text selectable>
                {'Approved Amount: '}
                <Text color={palette.GREEN_DARK}>{rupees(claim_amount)}</Text>
              </Text>
            ) : null}
            <Text selectable>{`Price: ${rupees(claim.unit_price)}`}</Text>
          </Row>
          {more.map(
            ([name, value]) => value && <Text selectable key={name}>{`${name}: ${value}`}</Text>,
          )}
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {gap: 4, backgroundColor: palette.WHITE},
  facts: {flex: 1, gap: 2},
  toggle: {minHeight: 44},
});
