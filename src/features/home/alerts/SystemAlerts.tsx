import {useGQLQuery} from '@/runtime/graphql';
import {KeptRoom} from '@/ui/layout';
import {Carousel} from '../carousel/Carousel';
import {StripLoader} from '../frame/StripLoader';
import {AlertsCard} from './AlertsCard';
import {GET_SYSTEM_ALERTS} from './requests';

/** What all sellers should know now. */
export function SystemAlerts() {
  const [{data, loading, error}] = useGQLQuery(GET_SYSTEM_ALERTS, {
    variables: {bucketName: 'app-system-alerts'},
  });
  const alerts = data?.getSystemAlerts?.configData;
  return (
    <KeptRoom name="alerts" isWaiting={loading} hasFailed={Boolean(error)}>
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
