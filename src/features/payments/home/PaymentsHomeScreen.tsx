/*
 * Builds the payments home: a titled page with a notification button and two tabs. Entries of the
 * tabs array serve as routes for the tab view, and carry the component to draw and the analytics
 * target. PaymentsHome holds the selected index, which CustomTabView shows and asks to change.
 */
import {useState} from 'react';
import {withScreenTracking} from '@/runtime/analytics';
import {useAppNavigator} from '@/shell/navigation';
import {NotificationIcon} from '@/ui/icons';
import {Page, TitledPage} from '@/ui/page';
import {CustomTabView} from '@/ui/tabs';
import {PreviousPayments} from '../previous/PreviousPayments';
import {Overview} from './Overview';
import {targets, tracker} from './targets';

/**
 * Order matters: index 0 is selected at first, and the tab view's index looks up its entry here.
 */
const tabs = [
  {key: 'overview_payments', title: 'OVERVIEW', Content: Overview, target: targets.OVERVIEW},
  {
    key: 'previous_payments',
    title: 'PREVIOUS PAYMENTS',
    Content: PreviousPayments,
    target: targets.PREVIOUS,
  },
];

function PaymentsHome() {
  const [, {goToNotifications}] = useAppNavigator();
  const [index, setIndex] = useState(0);
  const openNotifications = () => {
    tracker.target(targets.NOTIFICATION).click();
    goToNotifications();
  };
  return (
    <TitledPage
      title="Payments"
      exit="menu"
      tracker={tracker}
      actions={
        <Page.NavbarIcon
          accessibilityLabel="Notifications"
          Icon={NotificationIcon}
          onPress={openNotifications}
        />
      }>
      <CustomTabView
        theme="secondary"
        navigationState={{index, routes: tabs}}
        renderScene={({route: {Content}}) => <Content />}
        onIndexChange={next => {
          // Runs on a change of tab, so the first tab is reported here when the seller returns to
          // it, not when the page opens.
          tracker.target(tabs[next].target).show();
          setIndex(next);
        }}
      />
    </TitledPage>
  );
}

export default withScreenTracking(PaymentsHome, tracker);
