import {
  Children,
  Fragment,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useState,
} from 'react';

/**
 * The tab in front. A new `initialTab` takes the seller there, whatever was chosen before; so does
 * the same one on a new `occasion`, such as the parameters of the link that names it.
 */
export function useTabs<Id extends string | undefined>(
  initialTab: Id,
  occasion: unknown = initialTab,
) {
  const [answered, setAnswered] = useState(occasion);
  const [activeTab, changeTab] = useState(initialTab);
  if (answered !== occasion) {
    setAnswered(occasion);
    changeTab(initialTab);
  }
  return [{activeTab}, {changeTab: (id: Id) => changeTab(id)}] as const;
}

interface TabProps {
  id: string;
  children?: ReactNode;
}

export const Tab = ({children}: TabProps) => children;

interface TabsProps {
  /** The first tab when empty. */
  activeTab?: string;
  /** Elements with an `id`, such as `Tab`. */
  children: ReactNode;
}

/** Draws one of its children, by `id`, without a bar to choose from. The others lose their state. */
export function Tabs({activeTab, children}: TabsProps) {
  const tabs: ReactElement<TabProps>[] = [];
  Children.forEach(children, child => {
    if (!isValidElement<TabProps>(child) || !child.props.id) {
      throw new Error('Every child of Tabs component should have a `key` prop');
    }
    tabs.push(child);
  });
  const shown = activeTab ? tabs.findLast(({props}) => props.id === activeTab) : tabs[0];
  return shown && <Fragment key={shown.props.id}>{shown}</Fragment>;
}
