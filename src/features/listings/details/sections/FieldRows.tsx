import {getFulFilmentText, LISTING_STATUS} from '@/kits/listings';
import {CardItem} from '@/ui/display';
import {ChevronRight} from '@/ui/icons';
import {Flex} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type DetailPanel} from '../detail';
import {useListingDetail} from '../ListingDetailContext';

interface FieldRowsProps {
  /** Of the tab; that of its edit form, too. */
  tab: string;
  panels: DetailPanel[];
}

const editableTabs = ['FULFILMENT', 'PRICING'];

/** The server tells the stock twice. */
const isShown = ({key}: DetailPanel) => key !== 'stock_size';

const titleOf = ({key, title}: DetailPanel) =>
  key === 'actual_stock_size' ? 'Stock' : (title ?? '');

const valueOf = ({key, value}: DetailPanel) =>
  key === 'service_profile' ? getFulFilmentText(String(value ?? '')) : String(value ?? '');

/** Facts, line by line. Of a listing on sale, those that the seller decides lead to their form. */
export function FieldRows({tab, panels}: FieldRowsProps) {
  const {status, goToEditPage} = useListingDetail();
  const isEditable = status === LISTING_STATUS.ACTIVE && editableTabs.includes(tab);
  const rows = panels.filter(isShown);
  return rows.map((panel, index) => {
    const title = titleOf(panel);
    const value = valueOf(panel) || 'NA';
    return (
      <CardItem
        key={panel.key ?? index}
        spacing={8}
        isLast={index === rows.length - 1}
        accessibilityLabel={isEditable ? `${title}, ${value}, edit` : undefined}
        onPress={isEditable ? () => goToEditPage(tab, panel.key ?? '') : undefined}>
        <Flex>
          <Text>{title}</Text>
        </Flex>
        <Flex>
          <Text color={OvColors.Black}>{value}</Text>
        </Flex>
        {isEditable && <ChevronRight size={24} color={OvColors.Gray5} />}
      </CardItem>
    );
  });
}
