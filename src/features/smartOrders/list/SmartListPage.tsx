import {type ComponentProps, type ReactNode} from 'react';
import {useActiveWarehouse} from '@/kits/pickupLocations';
import {EmptyList} from '@/ui/lists';
import {TitledPage} from '@/ui/page';

interface SmartListPageProps extends Pick<ComponentProps<typeof TitledPage>, 'title' | 'actions'> {
  warehouseId?: string;
  children: (warehouseId: string) => ReactNode;
}

/** Some links were written with no warehouse at hand. */
const isNamed = (id?: string): id is string => !!id && id !== 'null' && id !== 'undefined';

/** The page of a list of smart orders, which are always those of one warehouse. */
export const SmartListPage = ({warehouseId, children, ...page}: SmartListPageProps) =>
  isNamed(warehouseId) ? (
    <TitledPage {...page}>{children(warehouseId)}</TitledPage>
  ) : (
    <FirstWarehousePage {...page}>{children}</FirstWarehousePage>
  );

function FirstWarehousePage({children, ...page}: Omit<SmartListPageProps, 'warehouseId'>) {
  const {active, ...request} = useActiveWarehouse();
  return (
    <TitledPage {...page} request={{...request, data: active}}>
      {active ? children(active.id) : <EmptyList />}
    </TitledPage>
  );
}
