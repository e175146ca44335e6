import {type ReactNode, useEffect, useRef} from 'react';
import {ScrollView, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Row} from '../layout/Row';
import {OvColors} from '../theme/colours';
import {Chips, type ChipVariant} from './Chips';
import {Placeholder} from './placeholders';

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
  /** Goes on in further lines in place of scrolling. */
  wraps?: boolean;
  /** On a white bar, apart from what is chosen by it. */
  inBar?: boolean;
  /** For the content, not for the scroll view around it. */
  style?: StyleProp<ViewStyle>;
}

export function ChipsFilter<T extends ChipOption>({
  options,
  onChange,
  variant,
  loading = false,
  followsChoice = false,
  wraps = false,
  inBar = false,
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
      horizontal={!wraps}
      scrollEnabled={!wraps}
      showsHorizontalScrollIndicator={false}
      style={[styles.scroll, inBar && styles.filterScrollView]}
      contentContainerStyle={[styles.options, style]}>
      <Row
        justify="flex-start"
        wrap={wraps ? 'wrap' : undefined}
        aria-busy={loading}
        style={styles.lines}>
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

/** The bar of chips above a list. Without chips there is none. */
export const FilterChips = ({
  filterChips: {items},
  onChipPress,
  variant = 'choice',
  type = 'scroll',
  style,
}: FilterChipsProps) =>
  items.length > 0 && (
    <ChipsFilter
      inBar
      wraps={type === 'wrap'}
      variant={variant}
      options={items.map(({data, ...chip}) => ({...chip, count: data.count}))}
      onChange={({label}, index) => onChipPress({index, selectedLabel: label})}
      style={style}
    />
  );

const styles = StyleSheet.create({
  // As high as the chips, whatever room there is.
  scroll: {flexGrow: 0, flexShrink: 0},
  filterScrollView: {
    backgroundColor: OvColors.White,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder2,
  },
  options: {padding: 12},
  lines: {rowGap: 8},
});
