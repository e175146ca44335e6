import {StyleSheet} from 'react-native';
import {Card, ISSUE_STATUS, StatusBadge} from '@/ui/display';
import {capitalizeSnakeCase, formatMoment, rupees} from '@/ui/format';
import {WithPress} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {ProductPicture} from './ProductPicture';
import {type ReturnLine} from './requests.types';
import {ResultNotes} from './ResultNotes';

/** A return that a claim is, or can be, about. */
function ReturnCard({line}: {line: ReturnLine}) {
  const {claim_eligible, claim_details, product_image, total_price, type} = line;
  const facts = [
    ['SKU', line.sku],
    ['Order ID', line.order_id],
    ['Order Item ID', line.order_item_id],
    ['Return ID', line.return_id],
    ['Return delivered', formatMoment(line.completed_date)],
  ];
  const eligibility = claim_eligible ? 'ELIGIBLE' : 'NOT ELIGIBLE';
  return (
    <Card style={styles.card}>
      {claim_eligible !== null && (
        <Card.Header style={styles.header}>
          <StatusBadge type={claim_eligible ? ISSUE_STATUS.SUCCESS : ISSUE_STATUS.FAILURE}>
            {claim_details?.claim_status?.toUpperCase() ?? eligibility}
          </StatusBadge>
        </Card.Header>
      )}
      <Card.Content>
        {product_image ? (
          <Card.ImageSection align="center" spacing={4} style={styles.product}>
            <ProductPicture url={product_image} />
            <Text>{rupees(total_price)}</Text>
            <Text type={TextType.CAPTION} style={styles.type}>
              {capitalizeSnakeCase(type ?? '')}
            </Text>
          </Card.ImageSection>
        ) : null}
        <Card.DetailsSection>
          <Text fontWeight="500">{line.title}</Text>
          {facts.map(
            ([name, value]) =>
              value && (
                <Text key={name} selectable type={TextType.CAPTION}>
                  {`${name}: ${value}`}
                </Text>
              ),
          )}
        </Card.DetailsSection>
      </Card.Content>
      <ResultNotes {...line} />
    </Card>
  );
}

export const OrderItemCard = WithPress(ReturnCard);

const styles = StyleSheet.create({
  card: {backgroundColor: 'white'},
  header: {marginBottom: 8},
  // Of "Customer Return", the longest type: the details of all cards begin in one line.
  product: {minWidth: 92, maxWidth: '40%'},
  type: {textAlign: 'center'},
});
