import {type ComponentProps} from 'react';
import {ErrorBoundary} from '@/ui/overlays';
import {OverPage} from '@/ui/page';
import {ListingsFilters} from './ListingsFilters';

interface FilterPanelProps extends ComponentProps<typeof ListingsFilters> {
  /** Tells one opening from the next: a panel that failed to draw can be opened again. */
  opening: number;
}

/** The sort-and-filter panel of a list, over the whole screen. */
export const FilterPanel = ({opening, ...filters}: FilterPanelProps) => (
  <OverPage>
    <ErrorBoundary key={opening}>
      {({error}) => !error && <ListingsFilters {...filters} />}
    </ErrorBoundary>
  </OverPage>
);
