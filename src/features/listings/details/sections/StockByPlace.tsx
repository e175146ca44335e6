import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ChoiceChips} from '@/ui/display';
import {counted} from '@/ui/format';
import {FormKit} from '@/ui/forms';
import {Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {AppDimens, OvColors} from '@/ui/theme';
import {type DetailPanel} from '../detail';
import {useListingDetail} from '../ListingDetailContext';

/** How much lies in each of the seller's places; a press on it leads to the stock form. */
export function StockByPlace({places}: {places: DetailPanel[]}) {
  const {goToEditStock} = useListingDetail();
  const [chosen, setChosen] = useState(0);
  // The chosen place may be gone after a refresh.
  const shown = chosen < places.length ? chosen : 0;
  const stock = places.at(shown)?.value;
  return (
    <View style={styles.content}>
      <Row wrap="wrap">
        {places.map(({title}, index) => (
          <ChoiceChips
            key={index}
            text={title ?? ''}
            selected={index === shown}
            onPress={() => setChosen(index)}
          />
        ))}
      </Row>
      <Text>Stock:</Text>
      <FormKit.InputLayout onPress={goToEditStock}>
        <Text color={OvColors.Black}>{stock == null ? 'NA' : counted(stock, 'unit')}</Text>
      </FormKit.InputLayout>
    </View>
  );
}

const styles = StyleSheet.create({content: {paddingHorizontal: AppDimens.Padding, gap: 8}});
