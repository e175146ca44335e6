import {type Area} from '../../area';

const tab = (name: string, label: string, icon: string) => ({
  name,
  label,
  icon,
  trackingData: {
    name: label.toLowerCase(),
    events: ['view', 'click'],
    additionalProperties: {Year: '2026', type: 'bottom_nav'},
  },
});

const tabs = [
  tab('Homepage', 'Home', 'HomeIcon'),
  tab('Orders', 'Orders', 'OrdersIcon'),
  tab('GrowthApp', 'Growth', 'GrowthIcon'),
  tab('Listings', 'Listings', 'ListingsIcon'),
  tab('More', 'More', 'MoreIcon'),
];

export const tabBar: Area = {
  schema: /* GraphQL */ `
    extend type Query {
      getBottomNavListFromConfig: [BottomNavTab]
    }
    type BottomNavTab {
      name: String
      label: String
      icon: String
      trackingData: NavTracking
    }
    type NavTracking {
      name: String
      events: [String]
      additionalProperties: NavTrackingProperties
    }
    type NavTrackingProperties {
      Year: String
      type: String
    }
  `,
  rootFields: {getBottomNavListFromConfig: () => tabs},
};
