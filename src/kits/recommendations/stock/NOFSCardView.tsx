import {rupees} from '@/ui/format';
import {CheckIcon, CloseIcon, EditIcon} from '@/ui/icons';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {productOf} from '../productOf';
import {RecoCard} from '../RecoCard';
import {type StockInsight} from './requests.types';

interface NOFSCardViewProps {
  data: StockInsight;
  actionInProgress: boolean;
  onIgnore: () => void;
  onUpdateStock: () => void;
  onAcceptStock: () => void;
}

/** How much of a product to keep, and what a lack of it costs. */
export function NOFSCardView({
  data,
  onIgnore,
  onUpdateStock,
  onAcceptStock,
  ...rest
}: NOFSCardViewProps) {
  const {sku_id, stock, recommended_stock} = data.enriched_attributes ?? {};
  const {units_7_days, potential_loss} = data.insight_attributes ?? {};
  return (
    <RecoCard
      {...rest}
      {...productOf(data)}
      lineItems={[
        {label: 'SKU ID', value: sku_id},
        {
          label: 'Current Stock',
          value: <Text color={OvColors.OrangeDark}>{stock ?? '--'}</Text>,
        },
        {label: 'Last 7 days sales', value: units_7_days ?? '--'},
        {
          label: 'Recommended Stock',
          value: <Text color={OvColors.Green5}>{recommended_stock ?? '--'}</Text>,
        },
        {label: 'Estimated Weekly Sales Loss', value: rupees(potential_loss)},
      ]}
      actions={[
        {label: 'IGNORE', Icon: CloseIcon, onPress: onIgnore},
        {label: 'UPDATE', Icon: EditIcon, onPress: onUpdateStock},
        {label: 'ACCEPT', Icon: CheckIcon, primary: true, onPress: onAcceptStock},
      ]}
    />
  );
}
