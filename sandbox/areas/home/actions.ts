import dayjs from 'dayjs';
import {appLink, listingPath, staticHost, urgentOrders} from '../../addresses';
import {type Area, type SellerCall} from '../../area';
import {type Shop} from '../../market';
import {businessOf} from '../../shop/business';
import {pickupAfter} from '../../shop/calendar';
import {highlightsOf} from '../../shop/highlights';
import {type Listing, stockOf} from '../../shop/listings';
import {questionsOf} from '../../shop/questions';
import {counted, rupees} from '../../texts';
import {lessons} from './news';
import {openWork} from '../../shop/sales';

function accountActions({shop}: SellerCall) {
  const {late, toHandOver} = openWork(shop);
  const {account, isAccountConfirmed, hasSignature} = businessOf(shop);
  const actions: [title: string, button: string, path: string][] = [];
  if (late) {
    const orders = counted(late, 'order is', 'orders are');
    actions.push([`${orders} late. Dispatch today`, 'Dispatch', urgentOrders]);
  }
  if (toHandOver) {
    const parcels = counted(toHandOver, 'parcel is', 'parcels are');
    const pickup = pickupAfter(dayjs()).isSame(dayjs(), 'day') ? 'the' : 'tomorrow’s';
    actions.push([`${parcels} ready for ${pickup} 4 PM pickup`, 'Hand over', urgentOrders]);
  }
  if (!hasSignature) actions.push(['Your invoices lack your signature', 'Add', 'profile']);
  if (account && !isAccountConfirmed) {
    actions.push([`Confirm the bank account that ends in ${account}`, 'Confirm', 'profile']);
  }
  const unanswered = questionsOf(shop).filter(({status}) => status === 'ASSIGNED').length;
  if (unanswered) {
    const buyers = counted(unanswered, 'buyer waits', 'buyers wait');
    actions.push([`${buyers} for your answer`, 'Answer', 'buyer-qns']);
  }
  return actions.map(([title, button, path]) => ({
    title,
    cta: {title: button, link: appLink(path)},
  }));
}

interface Notification {
  type: string;
  title: string;
  /** The group, a comma and a detail. */
  secondaryData?: string;
  path?: string;
}

function notificationsOf(shop: Shop): Notification[] {
  const {sold, runningOut, soldOut, toBePricedAnew, comingBack} = highlightsOf(shop);
  if (sold.length === 0) return [];
  const stockNotice = (title: string, listing: Listing) => ({
    type: 'alert',
    title,
    secondaryData: `Stock, ${stockOf(listing)} left`,
    path: listingPath(listing.id),
  });
  const cheaper = toBePricedAnew.slice(0, 1).map(({id, product, price, recommendations}) => {
    const better = recommendations[0].value;
    return {
      type: 'info',
      title: `${product.family} sells better at ${rupees(better)}`,
      secondaryData: `Prices, ${rupees(price - better)} less`,
      path: listingPath(id),
    };
  });
  return [
    ...runningOut
      .slice(0, 1)
      .map(listing => stockNotice(`${listing.product.family} is running out`, listing)),
    ...comingBack.slice(0, 1).map(({listing, quantity}) => ({
      type: 'text',
      title: `${listing.product.title} comes back to you today`,
      secondaryData: `Returns, ${counted(quantity, 'piece')} on the way`,
      path: 'returns',
    })),
    ...cheaper,
    {type: 'text', title: 'See what you were paid last month', path: 'payments'},
    ...soldOut
      .slice(0, 1)
      .map(listing => stockNotice(`41 buyers looked for ${listing.product.family}`, listing)),
    {type: 'info', title: 'The yearly sales report can be downloaded on a computer'},
  ];
}

/** What waits for the seller: in the account, and in the business. */
export const actions: Area = {
  rootFields: {
    homepageWidget({widgetId}: {widgetId: string}, call: SellerCall) {
      if (widgetId === 'learning_videos') return lessons(call.origin);
      if (widgetId !== 'critical_account_actions') return null;
      return {
        key: widgetId,
        title: 'Account Actions',
        icon_url: `${staticHost(call.origin)}/notices/question.svg`,
        data: accountActions(call),
      };
    },

    getHomepageSellerComsNotifications({pageSize}: {pageSize: number}, {shop, origin}: SellerCall) {
      const notifications = notificationsOf(shop);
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
          cta: path ? {link: appLink(path), action: 'BUSINESS', title: 'Open'} : null,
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
      tag: String
      type: String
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
