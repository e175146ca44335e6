import {createContext, type ReactNode, useContext, useState} from 'react';

/** The views that the orders area shows under its strip. */
export type OrdersView = 'orders' | 'returns' | 'cancellations';

interface TabContextValue {
  /** None until the strip has been drawn. */
  activeView: OrdersView | null;
  setActiveView: (view: OrdersView) => void;
}

const TabContext = createContext<TabContextValue>({activeView: null, setActiveView() {}});

/** Keeps which view of the orders area is open, for the strip that chooses it and the home that shows it. */
export function TabProvider({children}: {children: ReactNode}) {
  const [activeView, setActiveView] = useState<OrdersView | null>(null);
  return <TabContext value={{activeView, setActiveView}}>{children}</TabContext>;
}

export const useTabContext = () => useContext(TabContext);
