import {type CardConfig} from '@/kits/cards';

interface Entry {
  content: string;
  icon: string;
  path: string;
  /** How reports call it. */
  name: string;
}

const card = (label: string, entries: Entry[]): CardConfig => ({
  id: label,
  label,
  type: 'TILE',
  properties: {
    features: {hasLeftIcons: true, hasRightIcons: true, hasPropSeparator: true},
    listItems: [
      {
        subtype: 'row',
        scrollable: true,
        props: entries.map(({content, icon, path, name}) => ({
          content,
          leftIcon: icon,
          rightIcon: path === 'logout' ? 'none' : 'chevronRight',
          navigationPath: path,
          trackingData: {name, events: ['click'], additionalProperties: {screenName: 'more'}},
        })),
      },
    ],
  },
});

/** The More menu of a server that lists none. */
export const moreCards: readonly CardConfig[] = [
  card('Settlements', [
    {
      content: 'View All Settlements',
      icon: 'currencyRupee',
      path: 'payments',
      name: 'viewSettlements',
    },
    {
      content: 'Service Transactions',
      icon: 'orderApprove',
      path: 'serviceTransactions',
      name: 'serviceTransactions',
    },
  ]),
  card('Support', [
    {content: 'Help and My Tickets', icon: 'help', path: 'support', name: 'helpAndMyTickets'},
    {content: 'TVG Claims', icon: 'shield', path: 'tvg', name: 'tvgClaims'},
  ]),
  card('Orvanta Services', [
    {
      content: 'Orvanta Growth Plan',
      icon: 'rocketLaunch',
      path: 'growthPlans',
      name: 'orvantaGrowthPlan',
    },
    {
      content: 'Partner Services',
      icon: 'handshake',
      path: 'sellerPalvaro',
      name: 'partnerServices',
    },
  ]),
  card('Account and Feedback', [
    {content: 'My Profile', icon: 'profile', path: 'profile', name: 'myProfile'},
    {content: 'All Buyer Questions', icon: 'list', path: 'buyerQns', name: 'allBuyerQuestions'},
    {
      content: 'Give Feedback to Orvanta',
      icon: 'feedback',
      path: 'feedback',
      name: 'giveFeedbackToOrvanta',
    },
    {content: 'Logout', icon: 'logout', path: 'logout', name: 'logout'},
  ]),
];
