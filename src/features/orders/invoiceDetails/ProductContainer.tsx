import {StyleSheet, View} from 'react-native';
import {Card, Photo} from '@/ui/display';
import {counted, getUrl} from '@/ui/format';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type InvoiceItem} from './requests';

/** A line that goes into the package: how many of what. */
export const ProductContainer = ({data}: {data: InvoiceItem}) => {
  const {listing} = data;
  const quantity = data.quantity ?? 0;
  return (
    <>
      <Card.Content align="center" style={styles.line}>
        <View style={[styles.quantity, quantity > 1 && styles.several]}>
          <Text aria-label={counted(quantity, 'piece')}>{quantity}</Text>
        </View>
        <Card.ImageSection>
          <Photo source={{uri: getUrl(listing?.image_url ?? '')}} style={styles.image} />
        </Card.ImageSection>
        <Card.DetailsSection>
          <Text numberOfLines={2}>{listing?.title}</Text>
        </Card.DetailsSection>
      </Card.Content>
      {quantity > 1 && <Text>{`Please check the package details for ${quantity} products`}</Text>}
    </>
  );
};

const styles = StyleSheet.create({
  line: {marginVertical: 8},
  quantity: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 24,
    minHeight: 24,
    marginRight: 8,
    borderRadius: 12,
    backgroundColor: OvColors.Gray1,
  },
  several: {backgroundColor: OvColors.BlueLight},
  image: {width: 40, height: 40, resizeMode: 'contain'},
});
