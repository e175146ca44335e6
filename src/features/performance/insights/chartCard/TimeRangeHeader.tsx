/*
 * Shows a chart's title with the label of the time range in force, and opens a selection from the
 * icon. The picked id goes to `onChoose` of `useFilteredWidget`, whose new state returns as
 * `chosen` and `isBusy`.
 */
import {StyleSheet} from 'react-native';
import {Loader} from '@/ui/display';
import {MoreVerticalIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {choose} from '@/ui/select';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type FilterControl} from './useFilteredWidget';

const SELECT = 'Select time range';

/** The title of a chart, and the days that it is about. */
export function TimeRangeHeader({title, filter}: {title: string; filter: FilterControl}) {
  const {chosen, isBusy, onChoose} = filter;
  const options = filter.options.map(({display_name, query_param_value}) => ({
    id: query_param_value ?? '',
    label: display_name ?? '',
  }));
  // Undefined when `chosen` matches no option; the label then stays empty.
  const value = options.find(({id}) => id === chosen);
  // Closing the selection without an option changes nothing. `onChoose` may stem from an older
  // render by then, but the hook reads its latest widget and choices when called.
  const select = async (onChoose: (value: string) => void) => {
    const option = await choose({title: SELECT, options, value});
    if (option) onChoose(option.id);
  };
  return (
    <Row spacing={8} style={styles.header}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {isBusy && <Loader size="small" />}
      <Text type={TextType.CAPTION} color={OvColors.BlackLight}>
        {value?.label}
      </Text>
      {onChoose && (
        <MoreVerticalIcon
          accessibilityLabel={SELECT}
          color={OvColors.BlackLight}
          onPress={() => void select(onChoose)}
        />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  header: {paddingHorizontal: 12, paddingTop: 12},
  title: {flex: 1},
});
