import {createDevicePersistedStore} from '@/runtime/storage';

/** How often a card that explains something has still to show, on this phone. */
const metricsStore = createDevicePersistedStore({
  storageKey: 'METRICS_STORE',
  initialState: {rewards: {widgets: {welcome: {show: true, no_of_times: 5}}}},
});

const visitsLeft = () => metricsStore.getState().rewards.widgets.welcome.no_of_times;

/** Whether the seller is still welcomed. Each visit that has ended counts. */
export const isWelcomed = (): boolean => visitsLeft() > 0;

export function endVisit(): void {
  if (!isWelcomed()) return;
  const welcome = {show: true, no_of_times: visitsLeft() - 1};
  metricsStore.setState({rewards: {widgets: {welcome}}});
}
