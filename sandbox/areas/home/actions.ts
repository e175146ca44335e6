import appConfig from '../../../app.config';
import {staticHost} from '../../addresses';
import {type Area, type SellerCall} from '../../area';
import {openWork} from './sales';

const linkTo = (path: string) => `${appConfig.scheme}://${path}`;

const count = (number: number, one: string, many: string) =>
  `${number} ${number === 1 ? one : many}`;

function accountActions({shop}: SellerCall) {
  const {late, toHandOver} = openWork(shop);
  const actions: [title: string, button: string, path: string][] = [
    ['Your GST certificate expires in 12 days', 'Upload', 'profile'],
    ['Confirm the bank account that ends in 4417', 'Confirm', 'profile'],
    ['2 buyers wait for your answer', 'Answer', 'buyer-qns'],
  ];
  if (toHandOver) {
    const parcels = count(toHandOver, 'parcel is', 'parcels are');
    actions.unshift([`${parcels} ready for the 4 PM pickup`, 'Hand over', 'orders?tab=pending']);
  }
  if (late) {
    const orders = count(late, 'order is', 'orders are');
    actions.unshift([`${orders} late. Dispatch today`, 'Dispatch', 'orders?tab=pending']);
  }
  return actions.map(([title, button, path]) => ({
    title,
    cta: {title: button, link: linkTo(path), action: 'ACCOUNT'},
  }));
}

interface Notification {
  type: string;
  title: string;
  /** The group, a comma and a detail. */
  secondaryData?: string;
  path?: string;
}

const notifications: Notification[] = [
  {
    type: 'alert',
    title: 'Cotton Bedsheet is running out',
    secondaryData: 'Stock,3 left',
    path: 'listings',
  },
  {
    type: 'info',
    title: 'Steel Tiffin sells better at ₹449',
    secondaryData: 'Prices,-₹30',
    path: 'price-reco',
  },
  {type: 'text', title: 'Your invoice for last month is ready', path: 'payments'},
  {
    type: 'alert',
    title: '41 buyers looked for Pressure Cooker',
    secondaryData: 'Stock,0 left',
    path: 'listings',
  },
  {
    type: 'text',
    title: 'A return reaches you tomorrow',
    secondaryData: 'Returns,1 piece',
    path: 'returns',
  },
  {type: 'info', title: 'The yearly sales report can be downloaded on a computer'},
];

/** What waits for the seller: in the account, and in the business. */
export const actions: Area = {
  rootFields: {
    homepageWidget({widgetId}: {widgetId: string}, call: SellerCall) {
      if (widgetId !== 'critical_account_actions') return null;
      return {
        key: widgetId,
        title: 'Account Actions',
        icon_url: `${staticHost(call.origin)}/notices/question.svg`,
        data: accountActions(call),
      };
    },

    getHomepageSellerComsNotifications({pageSize}: {pageSize: number}, {origin}: SellerCall) {
      const shown = notifications.slice(0, pageSize);
      return {
        title: 'Business Notifications',
        icon: `${staticHost(origin)}/notices/news.svg`,
        count: shown.length,
        has_more: shown.length < notifications.length,
        businessWidget: shown.map(({path, ...notification}, index) => ({
          ...notification,
          id: String(index + 1),
          hideIcon: false,
          unavailabilityMessage: path ? null : 'Please use the seller dashboard on a computer.',
          cta: path ? {link: linkTo(path), action: 'BUSINESS', title: 'Open'} : null,
        })),
      };
    },
  },

  schema: /* GraphQL */ `
    extend type Query {
      homepageWidget(widgetId: String!): HomepageWidget
      getHomepageSellerComsNotifications(
        has_more: Int
        mode: String!
        pageSize: Int!
        priority: Int!
      ): HomeNotifications
    }
    type HomepageWidget {
      key: String
      title: String
      icon_url: String
      data: [HomepageWidgetRow!]
    }
    type HomepageWidgetRow {
      title: String
      cta: HomepageCta
    }
    type HomeNotifications {
      title: String
      icon: String
      count: Int
      has_more: Boolean
      businessWidget: [HomeNotification!]
    }
    type HomeNotification {
      type: String!
      id: ID
      title: String
      secondaryData: String
      hideIcon: Boolean
      unavailabilityMessage: String
      cta: HomepageCta
    }
  `,
};
