import {type CardConfig} from '@/kits/serverTiles';

const view = (id: string, content: string) => ({
  id,
  content,
  navigationPath: id,
  renderType: 'renderComponent',
  trackingData: {name: id, events: ['click'], additionalProperties: {screenName: 'orders'}},
});

/** The strip that leads to what buyers have ordered and to what they send back. */
export const orderTabList: CardConfig[] = [
  {
    id: 'Tab Data',
    type: 'HTILE',
    properties: {
      listItems: [
        {
          subtype: 'row',
          scrollable: true,
          props: [view('orders', 'Orders'), view('returns', 'Returns')],
        },
      ],
    },
  },
];
