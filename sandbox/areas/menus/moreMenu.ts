import {type Card, entry, menuOf, type Tile} from './cards';

const section = (label: string, tiles: Tile[], features = {}): Card => ({
  label,
  type: 'TILE',
  features: {hasLeftIcons: true, hasRightIcons: true, hasPropSeparator: true, ...features},
  groups: [{subtype: 'row', scrollable: true, tiles}],
});

export const moreMenu = menuOf('more', [
  section('For You', [
    entry('Challenges', 'trophy', 'gamification'),
    entry('Rewards', 'star', 'rewards'),
    entry('Notifications', 'feedback', 'notification'),
  ]),
  section('Settlements', [
    entry('View All Settlements', 'currencyRupee', 'payments'),
    entry('Service Transactions', 'orderApprove', 'serviceTransactions'),
  ]),
  section('Support', [
    entry('Help and My Tickets', 'help', 'support'),
    entry('TVG Claims', 'shield', 'tvg'),
  ]),
  section(
    'Orvanta Services',
    [
      entry('Orvanta Growth Plan', 'rocketLaunch', 'growthPlans'),
      entry('Partner Services', 'handshake', 'sellerPalvaro'),
      entry('Advertise Your Products', 'volumeUp', 'advertising'),
      entry('Offers', 'shoppingMode', 'promotions'),
    ],
    {hasShowMore: true, showMoreThreshold: 2},
  ),
  section('Account and Feedback', [
    entry('My Profile', 'profile', 'profile'),
    entry('All Buyer Questions', 'list', 'buyerQns'),
    entry('Give Feedback to Orvanta', 'feedback', 'feedback'),
    {content: 'Logout', leftIcon: 'logout', path: 'logout'},
  ]),
]);
