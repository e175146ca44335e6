import {useGetWidgetData} from '../../frame/useGetWidgetData';
import {labels} from '../../targets';
import {DataListWidget} from '../dataList/DataListWidget';
import {type DataListRow} from '../dataList/rows';
import {trackRow} from '../dataList/trackRow';
import {groupRows} from './groupRows';
import {GET_BUSINESS_NOTIFICATION_LIST} from './requests';
import {type BusinessNotification} from './requests.types';

const bizNotificationRequestParams = {mode: 'WEB_DASHBOARD', pageSize: 30, priority: 0};

/** What happens in the business and may need an answer. */
export function CriticalBusinessActionWidget() {
  const [{widgetParsedData: widget, loading, error}, {retry}] = useGetWidgetData({
    query: GET_BUSINESS_NOTIFICATION_LIST,
    params: bizNotificationRequestParams,
    parser: answer => answer.getHomepageSellerComsNotifications,
  });
  const rows = widget?.businessWidget?.map(rowOf) ?? [];
  return (
    <DataListWidget
      title={widget?.title}
      icon={widget?.icon}
      dataList={rows}
      groups={groupRows(rows)}
      keyword="notification"
      loading={loading}
      error={error}
      onRefresh={retry}
      trackEvent={trackRow(labels.BIZ_NOTIFICATION_WIDGET)}
    />
  );
}

const rowOf = ({cta, secondaryData, ...notification}: BusinessNotification): DataListRow => ({
  ...notification,
  secondaryData: secondaryData?.replace(/,\s*/, ', '),
  ctaLink: cta?.link,
  ctaAction: cta?.action,
});
