import {getFulFilmentText, LISTING_STATUS} from '@/kits/listings';
import {FactRows} from '@/ui/display';
import {type DetailPanel} from '../detail';
import {useListingDetail} from '../ListingDetailContext';

interface FieldRowsProps {
  /** Of the tab; that of its edit form, too. */
  tab: string;
  panels: DetailPanel[];
}

const editableTabs = ['FULFILMENT', 'PRICING'];

/** The server sends the stock under a second key, too. */
const isShown = ({key}: DetailPanel) => key !== 'stock_size';

const titleOf = ({key, title}: DetailPanel) =>
  key === 'actual_stock_size' ? 'Stock' : (title ?? '');

const valueOf = ({key, value}: DetailPanel) =>
  key === 'service_profile' ? getFulFilmentText(String(value ?? '')) : String(value ?? '');

/** Facts, line by line. Of a listing on sale, those that the seller decides lead to their form. */
export function FieldRows({tab, panels}: FieldRowsProps) {
  const {status, goToEditPage} = useListingDetail();
  const isEditable = status === LISTING_STATUS.ACTIVE && editableTabs.includes(tab);
  return (
    <FactRows
      facts={panels.filter(isShown).map(panel => ({
        title: titleOf(panel),
        value: valueOf(panel) || 'NA',
        onEdit: isEditable ? () => goToEditPage(tab, panel.key ?? '') : undefined,
      }))}
    />
  );
}
