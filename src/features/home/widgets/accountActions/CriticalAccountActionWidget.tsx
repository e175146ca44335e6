import {useGetWidgetData} from '../../frame/useGetWidgetData';
import {labels} from '../../targets';
import {DataListWidget} from '../dataList/DataListWidget';
import {type DataListRow} from '../dataList/rows';
import {trackRow} from '../dataList/trackRow';
import {GET_ACCOUNT_ACTION_WIDGET} from './requests';
import {type AccountAction} from './requests.types';

/** What the seller has to do to keep the account in order. */
export function CriticalAccountActionWidget() {
  const [{widgetParsedData: widget, loading, error}, {retry}] = useGetWidgetData({
    query: GET_ACCOUNT_ACTION_WIDGET,
    params: {widgetId: 'critical_account_actions'},
    parser: answer => answer.homepageWidget,
  });
  return (
    <DataListWidget
      title={widget?.title}
      icon={widget?.icon_url}
      dataList={widget?.data?.map(rowOf)}
      keyword="action"
      loading={loading}
      error={error}
      onRefresh={retry}
      trackEvent={trackRow(labels.CRITICAL_ACCOUNT_WIDGET)}
    />
  );
}

const rowOf = ({title, cta}: AccountAction): DataListRow => ({
  type: 'alert',
  title,
  secondaryData: cta?.title,
  secondaryDataPressable: true,
  ctaLink: cta?.link,
  ctaAction: cta?.action,
});
