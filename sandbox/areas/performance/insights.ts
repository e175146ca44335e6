import {Refusal} from '../../api';
import {type Area, type SellerCall} from '../../area';
import {isOpen} from '../../market';
import {widgets} from './widgets';

interface Page {
  title: string;
  /** Names of widgets, in groups. */
  containers: string[][];
}

const pages: Record<string, Page | undefined> = {
  SERVICE: {
    title: 'Service quality',
    containers: [['OPEN_WORK', 'SAVINGS'], ['RETURN_REASONS', 'MOST_RETURNED'], ['FOR_YOU']],
  },
  SALES: {title: 'Sales', containers: [['SALES', 'VISITS'], ['RATINGS'], ['FOR_YOU']]},
};

const forBeginners = [['FOR_YOU']];

const missing = new Refusal(404, {error_text: 'There is no such page.'});

export const insights: Area = {
  sellerRoutes: {
    'GET /metrics/detail/:page'(call) {
      const page = pages[call.params.page];
      if (!page) throw missing;
      return {
        page_title: page.title,
        containers: (isOpen(call.shop) ? page.containers : forBeginners).map(names => ({
          widgets: names.map(name => widgets[name](call)),
        })),
      };
    },

    'GET /metrics/widget/:widget'(call: SellerCall) {
      const widget = widgets[call.params.widget];
      if (!widget) throw missing;
      return widget(call);
    },
  },
};
