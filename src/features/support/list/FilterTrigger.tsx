import {View} from 'react-native';
import {FilterIcon, IconMarker} from '@/kits/filters';
import {type IconProps} from '@/ui/icons';
import {Page} from '@/ui/page';

const MarkedFilterIcon = (props: IconProps) => (
  <View>
    <FilterIcon {...props} />
    <IconMarker />
  </View>
);

interface FilterTriggerProps {
  filtersCount: number;
  onPress: () => void;
}

/** Opens the filters from the bar; a dot says that some are at work. */
export const FilterTrigger = ({filtersCount, onPress}: FilterTriggerProps) => (
  <Page.NavbarIcon
    accessibilityLabel={filtersCount ? 'Filter, filters applied' : 'Filter'}
    Icon={filtersCount ? MarkedFilterIcon : FilterIcon}
    onPress={onPress}
  />
);
