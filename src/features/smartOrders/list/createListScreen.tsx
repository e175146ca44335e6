import {type ScreenProps, type SmartOrdersScreens} from '@/routes';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {OrdersList} from './OrdersList';
import {type SmartOrdersQuery} from './requests';
import {SmartListPage} from './SmartListPage';

interface ListScreen extends Pick<SmartOrdersQuery, 'path' | 'body'> {
  title: string;
  /** Names the screen in reports. */
  page: string;
  filterTarget: string;
}

/** A screen that is a list of smart orders and nothing else. */
export function createListScreen({title, page, filterTarget, ...list}: ListScreen) {
  const tracker = registerPage('SmartOrders', page);

  function SmartListScreen({route}: ScreenProps<SmartOrdersScreens['SmartAlertOrders']>) {
    const {warehouseId, filter} = route.params ?? {};
    return (
      <SmartListPage title={title} warehouseId={warehouseId}>
        {id => (
          <OrdersList
            // Another filter, opened by a link, starts afresh.
            key={filter}
            {...list}
            warehouseId={id}
            filter={filter}
            onFilter={name => tracker.target(`${filterTarget}_${name}`).click()}
          />
        )}
      </SmartListPage>
    );
  }
  return withScreenTracking(SmartListScreen, tracker);
}
