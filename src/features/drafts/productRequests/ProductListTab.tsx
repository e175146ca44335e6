import {FilterListHeader} from '@/kits/filters';
import {type ProductListType} from '../shared/requests';
import {type PreSelectedFilters} from './filters';
import {MarketplaceButtons} from './MarketplaceButtons';
import {ProductRequestList} from './ProductRequestList';
import {tutorialSteps} from './tutorialSteps';
import {useProductRequests} from './useProductRequests';

interface ProductListTabProps {
  type: ProductListType;
  preSelectedFilters: PreSelectedFilters;
  deleteMode: boolean;
  onDeleteMode: () => void;
}

/** The requests of one type: how many there are on a marketplace, and the ways to fewer. */
export function ProductListTab({
  type,
  preSelectedFilters,
  deleteMode,
  onDeleteMode,
}: ProductListTabProps) {
  const {list, params, header, setMarketplace, panel} = useProductRequests(
    type,
    preSelectedFilters,
  );
  // One tour leads over both tabs, and begins on the first.
  const steps = type === 'CREATE' ? tutorialSteps : undefined;
  return (
    <>
      <FilterListHeader {...header} title="Listings in Progress" filterTutorial={steps?.filters}>
        <MarketplaceButtons selected={params.marketplace} onChange={setMarketplace} />
      </FilterListHeader>
      <ProductRequestList
        list={list}
        params={params}
        deleteMode={deleteMode}
        onLongPress={onDeleteMode}
        tutorialStep={steps?.listCard}
      />
      {panel}
    </>
  );
}
