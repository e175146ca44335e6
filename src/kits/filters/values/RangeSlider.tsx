import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {isNumber} from '@/ui/format';
import {Field, TextField} from '@/ui/inputs';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {readRange} from '../appliedFilters';
import {type FilterRange, type Span} from '../model';
import {TwoThumbSlider} from './TwoThumbSlider';

interface RangeSliderProps {
  range: FilterRange;
  onChange: (chosen: Span) => void;
}

/** The two ends of a range, to type or to drag. */
export function RangeSlider({range, onChange}: RangeSliderProps) {
  const {step = 1, inputEditable = true, valueMap = String, CustomComponent} = range;
  const {bounds, chosen} = readRange(range);

  const change = ({minValue, maxValue}: Span) =>
    onChange({minValue: clamp(minValue, bounds), maxValue: clamp(maxValue, bounds)});
  const field = {...range, editable: inputEditable};

  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <NumberField
        {...field}
        label="Minimum Value"
        shown={valueMap(chosen.minValue)}
        onChange={typed => change({...chosen, minValue: Math.min(typed, chosen.maxValue)})}
      />
      <NumberField
        {...field}
        label="Maximum Value"
        shown={valueMap(chosen.maxValue)}
        onChange={typed => change({...chosen, maxValue: Math.max(typed, chosen.minValue)})}
      />
      <TwoThumbSlider
        bounds={bounds}
        value={chosen}
        step={step}
        valueMap={valueMap}
        onChange={change}
      />
      {CustomComponent && <CustomComponent range={bounds} value={chosen} setValue={change} />}
    </ScrollView>
  );
}

const clamp = (value: number, {minValue, maxValue}: Span) =>
  Math.min(Math.max(value, minValue), maxValue);

interface NumberFieldProps extends Pick<FilterRange, 'prefix' | 'suffix' | 'align'> {
  label: string;
  editable: boolean;
  shown: string;
  onChange: (value: number) => void;
}

function NumberField({
  label,
  editable,
  shown,
  prefix,
  suffix,
  align = 'left',
  onChange,
}: NumberFieldProps) {
  // The number on its way to the wanted one is often out of the range: it stays until the field is left.
  const [typed, setTyped] = useState<string>();
  return (
    <Field label={label} style={styles.field}>
      <TextField
        keyboardType="number-pad"
        editable={editable}
        value={typed ?? shown}
        onChangeText={text => {
          setTyped(text);
          const value = Number(text);
          if (isNumber(text) && !Number.isNaN(value)) onChange(value);
        }}
        onBlur={() => setTyped(undefined)}
        LeftIcon={prefix && <Unit style={styles.prefix}>{prefix}</Unit>}
        RightIcon={suffix && <Unit style={styles.suffix}>{suffix}</Unit>}
        style={{textAlign: align}}
      />
    </Field>
  );
}

const Unit = ({children, style}: {children: string; style: object}) => (
  <View style={style}>
    <Text color={OvColors.Black}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  field: {marginHorizontal: 12},
  prefix: {marginRight: 8},
  suffix: {marginLeft: 8},
});
