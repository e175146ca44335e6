import {useState} from 'react';
import type {TabRoute} from './CustomTabView';

/** A screen's tabs and the one in front, -1 for none. What it is given counts at first. */
export function useTabList<Tab extends TabRoute>(firstTabs: Tab[] = [], firstSelected = -1) {
  const [tabs, setTabs] = useState(firstTabs);
  const [selectedTab, setSelectedTab] = useState(firstSelected);
  return [
    {tabs, selectedTab},
    {setTabs, setSelectedTab},
  ] as const;
}
