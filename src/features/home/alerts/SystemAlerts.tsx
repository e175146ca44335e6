import {KeptRoom} from '@/ui/layout';
import {Carousel} from '../carousel/Carousel';
import {StripLoader} from '../frame/StripLoader';
import {useGetWidgetData} from '../frame/useGetWidgetData';
import {AlertsCard} from './AlertsCard';
import {GET_SYSTEM_ALERTS} from './requests';

/** What all sellers should know now. */
export function SystemAlerts() {
  const [{widgetParsedData: alerts, loading, error}] = useGetWidgetData({
    query: GET_SYSTEM_ALERTS,
    params: {bucketName: 'app-system-alerts'},
    parser: answer => answer.getSystemAlerts?.configData,
  });
  return (
    <KeptRoom name="alerts" isWaiting={loading} hasFailed={error}>
      {loading && <StripLoader height={57} />}
      {alerts && alerts.length > 0 && (
        <Carousel
          data={alerts}
          renderItem={alert => <AlertsCard alert={alert} hasDots={alerts.length > 1} />}
        />
      )}
    </KeptRoom>
  );
}
