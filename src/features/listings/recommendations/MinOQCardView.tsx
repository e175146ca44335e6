import {type ListingRecord} from '@/kits/listings';
import {RecoCard} from '@/kits/recommendations';
import {rupees} from '@/ui/format';
import {CheckIcon, EditIcon} from '@/ui/icons';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface MinOQCardViewProps {
  data: ListingRecord;
  actionInProgress: boolean;
  onAccept: () => void;
  onUpdateMinOQ: () => void;
}

/** With how many at once, and at which price, a product would sell better. */
export function MinOQCardView({data, onAccept, onUpdateMinOQ, ...rest}: MinOQCardViewProps) {
  const panel = (key: string) => data.panels?.find(panel => panel.key === key)?.value;
  return (
    <RecoCard
      {...rest}
      imgURL={data.imageUrl}
      title={data.title}
      lineItems={[
        {label: 'SKU ID', value: data.skuId},
        {label: 'Stock', value: panel('stockDisplay')},
        {label: 'Fulfilment', value: panel('fulfilmentType')},
        {label: 'Current Price', value: <Text color={OvColors.Orange}>{rupees(data.ssp)}</Text>},
        {
          label: 'MinOQ Price',
          value: <Text color={OvColors.Green5}>{rupees(data.recommendedMinoqOsp)}/unit</Text>,
        },
        {
          label: 'Required Quantity',
          value: <Text fontWeight="700">{data.recommendedMinimumOrderQuantity}</Text>,
        },
        {
          label: 'Benefits',
          value: (
            <Text color={OvColors.Green5}>
              {Number(data.benefits) ? `${rupees(data.benefits)}/unit` : 'NA'}
            </Text>
          ),
        },
      ]}
      actions={[
        {label: 'UPDATE', Icon: EditIcon, onPress: onUpdateMinOQ},
        {label: 'ACCEPT', Icon: CheckIcon, primary: true, onPress: onAccept},
      ]}
    />
  );
}
