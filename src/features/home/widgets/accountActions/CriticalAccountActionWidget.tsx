import {useGQLQuery} from '@/runtime/graphql';
import {labels} from '../../targets';
import {DataListWidget} from '../dataList/DataListWidget';
import {type DataListRow} from '../dataList/rows';
import {GET_ACCOUNT_ACTION_WIDGET} from './requests';
import {type AccountAction} from './requests.types';

/** What the seller has to do to keep the account in order. */
export function CriticalAccountActionWidget() {
  const [request, {fetch}] = useGQLQuery(GET_ACCOUNT_ACTION_WIDGET, {
    variables: {widgetId: 'critical_account_actions'},
  });
  const widget = request.data?.homepageWidget;
  return (
    <DataListWidget
      title={widget?.title}
      icon={widget?.icon_url}
      dataList={widget?.data?.map(rowOf)}
      keyword="action"
      label={labels.CRITICAL_ACCOUNT_WIDGET}
      requests={[request]}
      onRefresh={fetch}
    />
  );
}

const rowOf = ({title, cta}: AccountAction): DataListRow => ({
  type: 'alert',
  title,
  secondaryData: cta?.title,
  secondaryDataPressable: true,
  ctaLink: cta?.link,
});
