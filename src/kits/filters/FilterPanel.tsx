import {type ComponentProps} from 'react';
import {ErrorBoundary} from '@/ui/overlays';
import {OverPage} from '@/ui/page';
import {ListingsFilters} from './ListingsFilters';

/** The sort-and-filter panel of a list, over the whole screen. One that can't be drawn closes. */
export const FilterPanel = (filters: ComponentProps<typeof ListingsFilters>) => (
  <OverPage>
    <ErrorBoundary onError={filters.onClose}>
      {({error}) => !error && <ListingsFilters {...filters} />}
    </ErrorBoundary>
  </OverPage>
);
