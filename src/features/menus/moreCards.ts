import {type CardConfig} from '@/kits/serverTiles';

type Entry = [content: string, icon: string, path: string, reportedAs: string];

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
        props: entries.map(([content, leftIcon, navigationPath, name]) => ({
          content,
          leftIcon,
          rightIcon: navigationPath === 'logout' ? 'none' : 'chevronRight',
          navigationPath,
          trackingData: {name, events: ['click'], additionalProperties: {screenName: 'more'}},
        })),
      },
    ],
  },
});

/** The More menu of a server that lists none. */
export const moreCards: readonly CardConfig[] = [
  card('Settlements', [
    ['View All Settlements', 'currencyRupee', 'payments', 'viewSettlements'],
    ['Service Transactions', 'orderApprove', 'serviceTransactions', 'serviceTransactions'],
  ]),
  card('Support', [
    ['Help and My Tickets', 'help', 'support', 'helpAndMyTickets'],
    ['TVG Claims', 'shield', 'tvg', 'tvgClaims'],
  ]),
  card('Orvanta Services', [
    ['Orvanta Growth Plan', 'rocketLaunch', 'growthPlans', 'orvantaGrowthPlan'],
    ['Partner Services', 'handshake', 'sellerPalvaro', 'partnerServices'],
  ]),
  card('Account and Feedback', [
    ['My Profile', 'profile', 'profile', 'myProfile'],
    ['All Buyer Questions', 'list', 'buyerQns', 'allBuyerQuestions'],
    ['Give Feedback to Orvanta', 'feedback', 'feedback', 'giveFeedbackToOrvanta'],
    ['Logout', 'logout', 'logout', 'logout'],
  ]),
];
