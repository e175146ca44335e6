import {Refusal} from '../../api';
import {type Area, type SellerCall} from '../../area';
import {pageFrom} from '../../paging';
import {sheet} from '../../sheet';
import {counted} from '../../texts';
import {type Alert, type SmartShipment, smartShipmentsOf} from './orders';
import {toPicklists, toRow} from './replies';

/** Every call is about one warehouse, and its header names it. */
function shipmentsHere({shop, headers}: SellerCall): SmartShipment[] {
  const here = smartShipmentsOf(shop).filter(({placeId}) => placeId === headers.x_location_id);
  if (here.length === 0) throw new Refusal(400, {message: 'Which warehouse?'});
  return here;
}

const at = (call: SellerCall, stage: SmartShipment['stage']) =>
  shipmentsHere(call).filter(shipment => shipment.stage === stage);

interface Filter {
  key: string;
  value: string;
  matches: (shipment: SmartShipment) => boolean;
}

const all: Filter = {key: 'ALL', value: 'All', matches: () => true};

const sized = (key: SmartShipment['size'], value: string): Filter => ({
  key,
  value,
  matches: ({size}) => size === key,
});

const sizes = [all, sized('SMALL', 'Small'), sized('MEDIUM', 'Medium'), sized('LARGE', 'Large')];

const alerting = (key: Alert, value: string): Filter => ({
  key,
  value,
  matches: ({alert}) => alert === key,
});

const alerts = [
  alerting('BREACHED', 'Breached'),
  alerting('TO_BE_BREACHED', 'To be breached'),
  alerting('TO_BE_REATTEMPTED', 'To be reattempted'),
];

const inRound = (key: SmartShipment['round'], value: string): Filter => ({
  key,
  value,
  matches: ({round}) => round === key,
});

const rounds = [
  all,
  inRound('PENDING', 'Pending'),
  inRound('SIDELINED', 'Sidelined'),
  inRound('LABEL_READY', 'Label ready'),
];

interface Page {
  page_id: string | null;
  batch_size: number;
  vendor_group_codes?: string[];
}

/** A page of what the filter in the path leaves, the first filter where it names none. */
function page(
  call: SellerCall<Page>,
  filters: Filter[],
  shipments: SmartShipment[],
  toRows = (found: SmartShipment[]): object[] => found.map(shipment => toRow(shipment, call)),
) {
  const {page_id, batch_size} = call.body;
  const filter = filters.find(({key}) => key === call.params.rest) ?? filters[0];
  const rows = toRows(shipments.filter(filter.matches));
  const page = pageFrom(rows, page_id ?? 0, batch_size);
  return {
    entity: {data: page.rows},
    filters: filters.map(({key, value, matches}) => ({
      key,
      value,
      count: shipments.filter(matches).length,
    })),
    total: rows.length,
    has_more: page.hasMore,
    next_token: page.next,
  };
}

function paper(title: string, rows: string[]) {
  const page = sheet(420, 595);
  page.write(title, 24, 40, {size: 16, isBold: true});
  rows.forEach((text, index) => page.write(text, 24, 70 + index * 16));
  return page.print();
}

const row = (key: string, title: string, description: string, count: number, link?: string) => ({
  key,
  title,
  description,
  count,
  clickable: !!link,
  actionLink: link && `smart-orders/${link}`,
});

/** Orders that the marketplace's own people pack and hand over, to be followed by the seller. */
export const smartOrders: Area = {
  sellerRoutes: {
    'GET /orders/smart/currentOrders'(call: SellerCall) {
      const found = (alert: Alert) => shipmentsHere(call).filter(s => s.alert === alert).length;
      const card = (type: string, alert: Alert, text: string) => ({
        deepLink: `smart-orders/AlertOrders?filter=${alert}`,
        type,
        textList: [
          {text: `${counted(found(alert), 'order')} `, type: 'bold'},
          {text, type: 'normal'},
        ],
        action: {title: 'View orders'},
      });
      return {
        orderTypes: [
          {key: 'replacement', title: 'Replacements', order: 2},
          {key: 'all', title: 'All', order: 1},
        ],
        alertList: [
          card('CRITICAL', 'BREACHED', 'should have left the warehouse by now'),
          card('WARNING', 'TO_BE_BREACHED', 'must leave in the next two hours'),
          card('INFO', 'TO_BE_REATTEMPTED', 'will be picked up once more'),
        ].filter(({textList: [{text}]}) => !text.startsWith('0 ')),
      };
    },

    'GET /orders/smart/currentOrders/:type'(call: SellerCall) {
      const open = at(call, 'open');
      const handover = at(call, 'handover');
      const inRoundOf = (round: SmartShipment['round']) =>
        open.filter(shipment => shipment.round === round).length;
      const again = handover.filter(({alert}) => alert).length;
      return {
        orderSummaries: [
          {
            key: 'urgent',
            orderStatus: [
              row(
                'urgent',
                'Urgent Pending',
                'No picklist yet',
                at(call, 'urgent').length,
                'UrgentPendingOrders',
              ),
            ],
          },
          {
            key: 'open',
            orderStatus: [
              row('open', 'Open', 'In the warehouse', open.length, 'OpenOrders?filter=ALL'),
              row(
                'pending',
                'Pending',
                'Not scanned yet',
                inRoundOf('PENDING'),
                'OpenOrders?filter=PENDING',
              ),
              row('sidelined', 'Sidelined', 'Waiting for a label', inRoundOf('SIDELINED')),
              row('ready', 'Label Ready', 'To be closed and sorted', inRoundOf('LABEL_READY')),
            ],
          },
          {
            key: 'handover',
            orderStatus: [
              row(
                'handover',
                'Ready For Handover',
                'Packed and labelled',
                handover.length,
                'HandoverOrders',
              ),
              row('first', 'First attempt', '', handover.length - again),
              row('again', 'Pickup reattempt', '', again),
            ],
          },
        ],
      };
    },

    'POST /orders/smart/urgentpending/*': (call: SellerCall<Page>) =>
      page(call, sizes, at(call, 'urgent')),

    'POST /orders/smart/alert/*': (call: SellerCall<Page>) =>
      page(
        call,
        alerts,
        shipmentsHere(call).filter(({alert}) => alert),
      ),

    'POST /orders/smart/upcomingOrder/*': (call: SellerCall<Page>) =>
      page(call, sizes, at(call, 'upcoming')),

    'POST /orders/smart/open/*'(call: SellerCall<Page>) {
      const open = at(call, 'open');
      if (!call.params.rest || call.params.rest === 'ALL') return page(call, rounds, open);
      const {entity, ...reply} = page(call, rounds, open, found => {
        const ids = found.map(({picklistId}) => picklistId);
        return toPicklists(open.filter(({picklistId}) => ids.includes(picklistId)));
      });
      return {...reply, entity: {pick_list: entity.data}};
    },

    'GET /orders/smart/open/:id'(call: SellerCall) {
      const collected = at(call, 'open').filter(({picklistId}) => picklistId === call.params.id);
      if (collected.length === 0) throw new Refusal(404, {message: 'There is no such picklist'});
      const lines = collected.flatMap(({lines}) => lines);
      const rows = lines.map(
        ({itemId, quantity, listing}) => `${itemId}  ${quantity} x ${listing.skuId}`,
      );
      return paper(`Picklist ${call.params.id}`, rows);
    },

    'GET /orders/smart/partnerList'(call: SellerCall) {
      const codes = new Set(at(call, 'handover').map(({partner}) => partner));
      return {data: [...codes].map(vendor_group_code => ({vendor_group_code}))};
    },

    'POST /orders/smart/partnerList/*': (call: SellerCall<Page>) =>
      page(
        call,
        sizes,
        at(call, 'handover').filter(({partner}) => call.body.vendor_group_codes?.includes(partner)),
      ),

    'GET /orders/smart/partnerList/:code'(call: SellerCall) {
      const {code} = call.params;
      const leaving = at(call, 'handover').filter(({partner}) => partner === code);
      if (leaving.length === 0) throw new Refusal(404, {message: 'Nothing to hand over'});
      const rows = leaving.map(({lines, buyer}) => `${lines[0].orderId}  ${buyer.name}`);
      return paper(`Manifest: ${code}`, rows);
    },
  },
};
