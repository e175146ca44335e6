import {useState} from 'react';
import {type ScreenProps, type SmartOrdersScreens} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {TrackedMenu} from '@/shell/menu';
import {CardLayout} from '@/ui/display';
import {Page, TitledPage} from '@/ui/page';
import {tourSteps, type TutorialProps, withTutorial} from '@/ui/tutorial';
import {SmartOrderSummary} from '../list/SmartOrderSummary';
import {targets, tracker} from '../list/targets';
import {OrderDetailsSummaryCard} from './OrderDetailsSummaryCard';

const tutorialSteps = tourSteps({
  items: 'Get details of other items in the same order.',
  support_ticket: 'Click here to raise any concerns related to this particular order.',
});

type Props = ScreenProps<SmartOrdersScreens['SmartOrderDetails']> & TutorialProps;

/** One shipment in full, as the list had it: there is no call for a single one. */
function SmartOrderDetails({route, startTutorial}: Props) {
  const order = route.params?.order;
  const [showFullTitle, setShowFullTitle] = useState(true);
  const menu = [
    {label: 'Tutorial', target: 'Three_Dot_Menu_Feature_Guide', onPress: startTutorial},
    {
      label: showFullTitle ? 'Hide full title' : 'Show full title',
      target: showFullTitle ? targets.Hide_Full_Text : targets.Show_Full_Text,
      onPress: () => setShowFullTitle(!showFullTitle),
    },
  ];
  return (
    <TitledPage title="Order Details" actions={<TrackedMenu tracker={tracker} entries={menu} />}>
      {order && (
        <Page.Scroll>
          <CardLayout>
            <SmartOrderSummary
              order={order}
              showFullTitle={showFullTitle}
              showSupportTicket
              tutorialSteps={tutorialSteps}
            />
          </CardLayout>
          {order.orderDetailsSummary.map(section => (
            <OrderDetailsSummaryCard key={section.title} {...section} />
          ))}
        </Page.Scroll>
      )}
    </TitledPage>
  );
}

export default withScreenTracking(
  withTutorial(SmartOrderDetails, {
    PageEv: tracker,
    ftueKey: 'smart_orders_orderdetails_tutorial',
    tutorialSteps,
  }),
  tracker,
);
