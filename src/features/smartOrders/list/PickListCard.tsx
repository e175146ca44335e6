import {Badges, Line} from '@/kits/shipmentCard';
import {registerPage} from '@/runtime/analytics';
import {apiPath} from '@/runtime/net';
import {CardLayout} from '@/ui/display';
import {FileViewer} from '@/ui/files';
import {type SmartPicklist} from '../records/smartPicklist';
import {OrderPanels} from './OrderPanels';
import {inWarehouse} from './requests';

const tracker = registerPage('SmartOrders', 'L4');

interface PickListCardProps {
  picklist: SmartPicklist;
  warehouseId: string;
}

/** Orders that are collected in one round, and the paper for it. */
export const PickListCard = ({
  picklist: {badges, picklistId, creationDate, totalOrders, panels},
  warehouseId,
}: PickListCardProps) => (
  <CardLayout aria-label="picklist card">
    <Badges badges={badges} />
    <Line label="Picklist ID" value={picklistId} strong />
    <Line label="Creation Date" value={creationDate} />
    <Line label="Total Orders" value={totalOrders} />
    <OrderPanels panels={panels} />
    <FileViewer
      file={{url: apiPath`orders/smart/open/${picklistId}`, ext: '.pdf'}}
      headers={inWarehouse(warehouseId)}
      targetEv={tracker.target('Picklist_PDF')}
      style={{borderWidth: 0}}
    />
  </CardLayout>
);
