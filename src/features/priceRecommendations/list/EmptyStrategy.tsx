import {SimpleButton} from '@/ui/buttons';
import {EmptyList} from '@/ui/lists';

interface EmptyStrategyProps {
  /** Given while filters are applied. */
  clearFilters?: () => void;
  /** Given while one strategy is chosen. */
  showAll?: () => void;
}

/** No price is recommended: the way to where there may be some. */
export function EmptyStrategy({clearFilters, showAll}: EmptyStrategyProps) {
  const wayOn = clearFilters ?? showAll;
  if (!wayOn) return <EmptyList message="No items found. New prices are recommended every day." />;
  return (
    <EmptyList>
      <SimpleButton
        title={clearFilters ? 'Clear filters' : 'See all pricing strategies'}
        secondary
        transparent
        onPress={wayOn}
      />
    </EmptyList>
  );
}
