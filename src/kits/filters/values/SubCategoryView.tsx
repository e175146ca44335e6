import {Failure, Loader} from '@/ui/display';
import {type FilterCategory, type SubCategorySelection} from '../model';
import {RangeSlider} from './RangeSlider';
import {ValueList} from './ValueList';

interface SubCategoryViewProps {
  category: FilterCategory;
  onSelect: (selection: SubCategorySelection) => void;
  /** Loads again values that failed to come. */
  onRetry?: () => void;
}

/** The values of one category, to choose from. */
export function SubCategoryView({category, onSelect, onRetry}: SubCategoryViewProps) {
  const {loading = false, error} = category.subCategories ?? {};
  if (loading) return <Loader />;
  if (error) return <Failure message="Something went wrong!" onRetry={onRetry} />;
  if (category.selectionType === 'RANGE') {
    const range = category.subCategories?.data;
    return (
      range && (
        <RangeSlider
          range={range}
          onChange={selectionInfo => onSelect({category, selectionInfo})}
        />
      )
    );
  }
  const values = category.subCategories ? category.subCategories.data : [];
  return values && <ValueList category={category} values={values} onSelect={onSelect} />;
}
