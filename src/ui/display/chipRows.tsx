import {type ReactNode, useEffect, useRef} from 'react';
import {ScrollView, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Row} from '../layout/Row';
import {OvColors} from '../theme/colours';
import {AppDimens} from '../theme/dimensions';
import {Chips, type ChipVariant} from './Chips';
import {Placeholder} from './placeholders';

interface FilterChipsProps {
  filterChips: {
    /** Labels are unique in a row. */
    items: {label: string; selected: boolean; data: {count?: number | string | null}}[];
  };
  /** The row never changes the selection itself. */
  onChipPress: (chip: {index: number; selectedLabel: string}) => void;
  variant?: ChipVariant;
  type?: 'scroll' | 'wrap';
  style?: StyleProp<ViewStyle>;
}

export function FilterChips({
  filterChips: {items},
  onChipPress,
  variant = 'choice',
  type = 'scroll',
  style,
}: FilterChipsProps) {
  if (items.length === 0) return null;
  const chips = items.map(({label, selected, data}, index) => (
    <Chips
      key={label}
      label={label}
      count={data.count}
      selected={selected}
      variant={variant}
      style={styles.chip}
      onPress={() => onChipPress({index, selectedLabel: label})}
    />
  ));
  return type === 'wrap' ? (
    <Row wrap="wrap" justify="flex-start" style={[styles.filterScrollView, style]}>
      {chips}
    </Row>
  ) : (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.scroll, styles.filterScrollView, style]}
      contentContainerStyle={{paddingRight: 12}}>
      {chips}
    </ScrollView>
  );
}

interface ChipOption {
  /** Needed where two may have the same label. */
  id?: string;
  label: string;
  selected: boolean;
  count?: number | string | null;
  /** Drawn over the chip. */
  marker?: ReactNode;
  Icon?: ReactNode;
}

interface ChipsFilterProps<T extends ChipOption> {
  options: T[];
  onChange: (option: T, index: number) => void;
  variant?: ChipVariant;
  loading?: boolean;
  /** Scrolls so that the row begins with the selected chip. */
  followsChoice?: boolean;
  /** For the content, not for the scroll view around it. */
  style?: StyleProp<ViewStyle>;
}

export function ChipsFilter<T extends ChipOption>({
  options,
  onChange,
  variant,
  loading = false,
  followsChoice = false,
  style,
}: ChipsFilterProps<T>) {
  const row = useRef<ScrollView>(null);
  const starts = useRef<(number | undefined)[]>([]);
  const chosen = followsChoice ? options.findIndex(({selected}) => selected) : -1;
  const follow = (index: number) => {
    const x = starts.current[index];
    if (x !== undefined) row.current?.scrollTo({x});
  };
  useEffect(() => follow(chosen), [chosen]);

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.scroll}
      contentContainerStyle={[styles.options, style]}>
      <Row justify="flex-start" aria-busy={loading}>
        {loading
          ? ['first', 'second'].map(key => (
              <Placeholder key={key} width={76} height={32} radius={24} style={{marginRight: 8}} />
            ))
          : options.map((option, index) => (
              <View
                key={option.id ?? option.label}
                onLayout={({nativeEvent}) => {
                  starts.current[index] = nativeEvent.layout.x;
                  if (index === chosen) follow(chosen);
                }}>
                <Chips
                  label={option.label}
                  selected={option.selected}
                  count={option.count}
                  Icon={option.Icon}
                  variant={variant}
                  onPress={() => onChange(option, index)}
                />
                {option.marker}
              </View>
            ))}
      </Row>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // As high as the chips, whatever room there is.
  scroll: {flexGrow: 0, flexShrink: 0},
  filterScrollView: {
    width: '100%',
    padding: 12,
    paddingTop: 4,
    backgroundColor: OvColors.White,
    borderBottomWidth: AppDimens.BorderWidth,
    borderBottomColor: OvColors.GrayBottomBorder2,
  },
  chip: {marginTop: 8},
  options: {padding: 12},
});
