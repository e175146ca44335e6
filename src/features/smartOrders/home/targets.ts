import {registerPage} from '@/runtime/analytics';
import {tourSteps} from '@/ui/tutorial';

export const tracker = registerPage('SmartOrders', 'L0');

export const tutorialSteps = tourSteps({
  warehouse: 'Select warehouse.',
  tabs: 'Toggle between your Current and Upcoming Orders.',
  alert:
    'Take a quick view of all your orders which have breached / are to be breached / to be reattempted.',
});
