import {useGQLQuery} from '@/runtime/graphql';
import {labels} from '../../targets';
import {DataListWidget} from '../dataList/DataListWidget';
import {type DataListRow} from '../dataList/rows';
import {groupRows} from './groupRows';
import {GET_BUSINESS_NOTIFICATION_LIST} from './requests';
import {type BusinessNotification} from './requests.types';

/** What happens in the business and may need an answer. */
export function CriticalBusinessActionWidget() {
  const [request, {fetch}] = useGQLQuery(GET_BUSINESS_NOTIFICATION_LIST);
  const widget = request.data?.getHomepageSellerComsNotifications;
  const rows = widget?.businessWidget?.map(rowOf) ?? [];
  return (
    <DataListWidget
      title={widget?.title}
      icon={widget?.icon}
      dataList={rows}
      groups={groupRows(rows)}
      keyword="notification"
      label={labels.BIZ_NOTIFICATION_WIDGET}
      requests={[request]}
      onRefresh={fetch}
    />
  );
}

const rowOf = ({cta, secondaryData, ...notification}: BusinessNotification): DataListRow => ({
  ...notification,
  secondaryData: secondaryData?.replace(/,\s*/, ', '),
  ctaLink: cta?.link,
  ctaAction: cta?.action,
});
