import {StyleSheet, View, type ViewProps} from 'react-native';
import {createPressableIcon} from '@/ui/icons';
import {WithPress} from '@/ui/layout';
import {OvColors} from '@/ui/theme';

export const FilterIcon = createPressableIcon('FilterIcon', 'Sort and filter', {
  path: 'M3 6h18v2H3zM6 11h12v2H6zM10 16h4v2h-4z',
  fill: ({color}) => color || OvColors.Gray6,
});

interface IconMarkerProps extends ViewProps {
  /** 0 or false hides the marker. */
  count?: number | boolean;
}

/** A dot on the upper right corner of what it stands in. */
export const IconMarker = ({count = true, style, ...rest}: IconMarkerProps) =>
  count ? <View {...rest} style={[styles.marker, style]} /> : null;

interface FilterMarkProps {
  /** Filters are at work. */
  showMarker: boolean;
}

const FilterMark = ({showMarker}: FilterMarkProps) => (
  <View style={styles.target}>
    <View>
      <FilterIcon color={OvColors.Blue} />
      <IconMarker count={showMarker} />
    </View>
  </View>
);
FilterMark.displayName = 'FilterIconWithMarker';

export const FilterIconWithMarker = WithPress(FilterMark, ({showMarker}) => ({
  'aria-label': showMarker ? 'Sort and filter, filters applied' : 'Sort and filter',
}));

const styles = StyleSheet.create({
  marker: {
    position: 'absolute',
    top: 1,
    right: 0,
    height: 8,
    minWidth: 8,
    borderRadius: 4,
    backgroundColor: OvColors.Orange,
  },
  target: {width: 48, height: 48, alignItems: 'center', justifyContent: 'center'},
});
