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
      getBottomNavListFromConfig: [ShellTab]
    }
    type ShellTab {
      name: String!
      label: String!
      icon: String
      trackingData: ShellTabTracking
    }
    type ShellTabTracking {
      name: String!
      events: [String!]
      additionalProperties: ShellTabTrackingProperties
    }
    type ShellTabTrackingProperties {
      Year: String
      type: String
    }
  `,
  rootFields: {getBottomNavListFromConfig: () => tabs},
};
