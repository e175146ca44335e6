import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CardItem, ChoiceChips, DividerComponent, FactRows} from '@/ui/display';
import {FormKit} from '@/ui/forms';
import {Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {AppDimens, OvColors} from '@/ui/theme';
import {type DetailSection, type SizeUnit} from '../detail';

/** The measures of one size, in one unit. */
function SizeChartSection({unit: {title, ...unit}}: {unit: SizeUnit}) {
  const unitValue = unit.unitValue ?? {};
  const sizes = Object.keys(unitValue).filter(Boolean);
  const [chosen, setChosen] = useState<string>();
  const shown = chosen && unitValue[chosen] ? chosen : sizes[0];
  return (
    <View style={styles.padded}>
      <Text color={OvColors.Black} fontWeight="bold">{`Unit Type: ${title ?? ''}`}</Text>
      <Row wrap="wrap" style={styles.sizes}>
        {sizes.map(size => (
          <ChoiceChips
            key={size}
            text={size}
            selected={size === shown}
            onPress={() => setChosen(size)}
          />
        ))}
      </Row>
      {(unitValue[shown] ?? []).map(({headerName, value}, index) => (
        <View key={index} style={styles.measure}>
          <Text>{headerName}</Text>
          <FormKit.InputLayout>
            <Text color={OvColors.Black}>{value}</Text>
          </FormKit.InputLayout>
        </View>
      ))}
    </View>
  );
}

export const SizeChart = ({chart: {guideline, attributes, units}}: {chart: DetailSection}) => (
  <>
    {guideline?.map(({title, text}, index) => (
      <View key={index} style={styles.guideline}>
        <Text color={OvColors.Black} fontWeight="bold">
          {title}
        </Text>
        <Text>{text}</Text>
      </View>
    ))}
    {!!attributes?.length && (
      <CardItem>
        <Text>
          Size chart will be associated with all products which have the below chosen values
        </Text>
      </CardItem>
    )}
    <FactRows facts={(attributes ?? []).map(({title, value}) => ({title, value: value || 'NA'}))} />
    {!!attributes?.length && <DividerComponent style={styles.line} />}
    {Object.entries(units ?? {}).map(([name, unit]) => (
      <SizeChartSection key={name} unit={unit} />
    ))}
    {!Object.keys(units ?? {}).length && (
      <Text style={styles.padded}>There are no sizes in this chart yet.</Text>
    )}
  </>
);

const styles = StyleSheet.create({
  padded: {paddingHorizontal: AppDimens.Padding, paddingTop: 8},
  guideline: {paddingHorizontal: AppDimens.Padding, paddingBottom: AppDimens.Padding, gap: 8},
  sizes: {marginTop: 20},
  measure: {marginTop: 12, gap: 4},
  line: {marginTop: 0},
});
