import {StyleSheet} from 'react-native';
import {IconMarker} from '@/kits/filters';
import {ChipsFilter} from '@/ui/display';
import {OvColors} from '@/ui/theme';

interface AdGroupChipsProps {
  /** Names may be the same, ids are not. */
  chips: readonly {id: string; label: string; count?: number; hasError?: boolean}[];
  selected?: string;
  onSelect: (id: string) => void;
  loading?: boolean;
}

/** The ad groups of a campaign, one of which is shown below. */
export const AdGroupChips = ({chips, selected, onSelect, loading}: AdGroupChipsProps) => (
  <ChipsFilter
    variant="choice"
    loading={loading}
    options={chips.map(({hasError = false, ...chip}) => ({
      ...chip,
      selected: chip.id === selected,
      marker: <IconMarker count={hasError} style={styles.marker} />,
    }))}
    onChange={({id}) => onSelect(id)}
  />
);

const styles = StyleSheet.create({
  marker: {top: 0, left: 0, right: undefined, width: 8, backgroundColor: OvColors.red},
});
