import {type ReactNode, useState} from 'react';
import {BelowPinned, CollapsingHead, InViewContext, Pinned} from './CollapsingHead';
import {CustomTabView, type CustomTabViewProps, type TabRoute} from './CustomTabView';

interface CollapsibleTabViewProps<Route extends TabRoute> extends CustomTabViewProps<Route> {
  header: ReactNode;
}

/** Tabs below a header that slides away as a tab's content is scrolled up. The tabs stay in view. */
export const CollapsibleTabView = <Route extends TabRoute>({
  header,
  ...tabs
}: CollapsibleTabViewProps<Route>) => (
  <CollapsingHead head={header}>
    <PinnedTabView {...tabs} />
  </CollapsingHead>
);

/** Tabs that stay in view below a `CollapsingHead`. */
export function PinnedTabView<Route extends TabRoute>({
  renderScene,
  ...rest
}: CustomTabViewProps<Route>) {
  const [barHeight, setBarHeight] = useState<number>();
  const {index, routes} = rest.navigationState;
  return (
    <CustomTabView
      {...rest}
      around={tabBar => <Pinned onHeight={setBarHeight}>{tabBar}</Pinned>}
      renderScene={scene => (
        <InViewContext value={scene.route === routes[index]}>
          <BelowPinned height={barHeight}>{renderScene(scene)}</BelowPinned>
        </InViewContext>
      )}
    />
  );
}
