import {StyleSheet} from 'react-native';
import {Button} from '@/ui/buttons';
import {Loader} from '@/ui/display';
import {Center, Column} from '@/ui/layout';
import {Text} from '@/ui/text';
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
  if (error) return <LoadFailure text="Something went wrong!" onRetry={onRetry} />;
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

export const LoadFailure = ({text, onRetry}: {text: string; onRetry?: () => void}) => (
  <Center>
    <Column align="center" spacing={12} style={styles.failure}>
      <Text>{text}</Text>
      {onRetry && (
        <Button variant="outline" onPress={onRetry}>
          Retry
        </Button>
      )}
    </Column>
  </Center>
);

const styles = StyleSheet.create({failure: {padding: 12}});
