import {counted} from '@/ui/format';
import {ChevronRight} from '@/ui/icons';
import {PickerField} from '@/ui/inputs';

interface ListingsFieldProps {
  count: number;
  onPress: () => void;
}

/** How many listings are advertised, and the way to choose others. */
export const ListingsField = ({count, onPress}: ListingsFieldProps) => (
  <PickerField title="Products" RightIcon={ChevronRight} onPress={onPress}>
    {count > 0 ? counted(count, 'Listing') : 'Select Listings'}
  </PickerField>
);
