import {useEffect} from 'react';
import {type OrdersView, useTabContext} from '@/shell/navigation';
import {type TileProp} from './records';

const views: Readonly<Record<string, OrdersView | undefined>> = {
  orders: 'orders',
  returns: 'returns',
  cancellations: 'cancellations',
};

/** The view of the orders area that a tile opens in place, rather than a screen. */
export const viewOf = ({renderType, navigationPath}: TileProp): OrdersView | undefined =>
  renderType === 'renderComponent' ? views[navigationPath ?? ''] : undefined;

/** A strip of views begins on its first one. */
export function useFirstView(first: TileProp | undefined): void {
  const {setActiveView} = useTabContext();
  const view = first && viewOf(first);
  useEffect(() => {
    if (view) setActiveView(view);
  }, [view, setActiveView]);
}
