import {Carousel} from '../carousel/Carousel';
import {StripLoader} from '../frame/StripLoader';
import {useGetWidgetData} from '../frame/useGetWidgetData';
import {AlertsCard} from './AlertsCard';
import {GET_SYSTEM_ALERTS} from './requests';

/** What all sellers should know now. */
export function SystemAlerts() {
  const [{widgetParsedData: alerts, loading}] = useGetWidgetData({
    query: GET_SYSTEM_ALERTS,
    params: {bucketName: 'app-system-alerts'},
    parser: answer => answer.getSystemAlerts?.configData,
  });
  if (!alerts?.length) return loading && <StripLoader />;
  return (
    <Carousel
      data={alerts}
      renderItem={alert => <AlertsCard alert={alert} hasDots={alerts.length > 1} />}
    />
  );
}
