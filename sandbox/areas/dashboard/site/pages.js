// What the pages hold, by their address behind the "#". A row is a label, a short note and, on the
// page that it opens, some lines; or the address that it leads to. Some pages depend on their query.
const rupees = amount => `₹${amount.toLocaleString('en-IN')}`;

const visitor = {name: 'Your shop', days: [], states: [], bestSellers: [], soldOut: [], places: []};

const plans = {
  11: {name: 'Growth Basic', price: 499, note: ''},
  12: {name: 'Growth Plus', price: 1499, note: ', with ₹500 for ads'},
};

export const pagesOf = (shop = visitor) => ({
  dashboard: {
    title: shop.name,
    lead: 'Your shop at a glance.',
    figures: {'Sold this week': rupees(shop.amount ?? 0), Tier: shop.tier ?? '–'},
    rows: [
      ['My profile', 'Business, bank, pickup addresses', '#dashboard/profile'],
      ['Growth plans', 'More buyers for a fixed price', '#dashboard/growth/plans'],
      ['Help centre', 'Guides and tickets', '#dashboard/assistance/node/landing'],
    ],
  },
  'dashboard/sellerOnboarding': {
    title: 'Open your shop in three steps',
    lead: 'Your first products can be on sale by tomorrow.',
    rows: [
      ['Confirm your GST number', 'Done', ['29ABCFA1234K1Z5 belongs to your business.']],
      [
        'Add your bank account',
        'Needs 2 minutes',
        ['Keep a cancelled cheque at hand.', 'We send ₹1 to see that the account is yours.'],
      ],
      [
        'List your first product',
        'Next',
        ['Five photos, a title and a price are enough to begin with.'],
      ],
    ],
  },
  'dashboard/profile': {
    title: 'My profile',
    lead: `${shop.name} · ${shop.email}`,
    rows: [
      [
        'Business details',
        'GST and PAN confirmed',
        ['GSTIN 29ABCFA1234K1Z5', 'PAN ABCFA1234K', `Phone ${shop.phone}`, `E-mail ${shop.email}`],
      ],
      [
        'Bank account',
        'Ends in 4417',
        ['Deccan Merchants Bank, Jayanagar', 'Payments reach it every Tuesday and Friday.'],
      ],
      ['Pickup addresses', `${shop.places.length} in use`, shop.places],
      [
        'Holidays',
        'None planned',
        ['While you are away, buyers see your products as not available.'],
      ],
    ],
  },
  'dashboard/assistance/node/landing': {
    title: 'Help centre',
    lead: 'Most sellers find their answer here.',
    rows: [
      ['My tickets', 'What you have asked us', 'ovsellerapp://support/SupportHome'],
      ['Packaging guide', 'PDF', 'static/packaging-guide.pdf'],
      [
        'Sellers’ community',
        'Opens another site',
        `http://127.0.0.1:${location.port}/community.html`,
      ],
    ],
  },
  'dashboard/growth/plans': {
    title: 'Growth plans',
    lead: 'A fixed price each month; leave whenever you like.',
    rows: Object.entries(plans).map(([id, {name, price, note}]) => [
      name,
      `${rupees(price)} a month${note}`,
      `#dashboard/growth/payment?planId=${id}`,
    ]),
  },
  'dashboard/growth/payment': ({planId}) => ({
    title: 'Pay for your plan',
    lead: plans[planId]?.name ?? 'This plan is no longer offered.',
    figures: {'To pay today': rupees(plans[planId]?.price ?? 0)},
    buttons: {
      'PAY NOW': async ({open}) => {
        const {ok} = await fetch(`plans/${planId}`, {method: 'POST'});
        open(ok ? 'dashboard/growth/paid' : 'dashboard/growth/plans');
      },
    },
  }),
  'dashboard/growth/paid': {
    title: 'Your plan has begun',
    lead: 'Payment and invoice are among your service transactions in the app.',
  },
  'mppayment/payment': ({clientRefId}) => ({
    title: 'Orvanta Payments',
    lead: `Payment ${clientRefId}`,
    buttons: {
      'PAY NOW': ({tellApp}) => tellApp({data: {clientRefId, status: 'SUCCESS'}}),
      CANCEL: ({tellApp}) => tellApp({data: {}}),
    },
  }),
  'dashboard/growth/seller-insights': {
    title: 'Brivo insights',
    lead: 'Pieces sold on the last seven days',
    bars: shop.days,
    rows: [
      [
        'Business health',
        'Good',
        [
          `You sold for ${rupees(shop.amount ?? 0)} this week.`,
          '96 % of your orders left in time.',
        ],
      ],
      ['Your listings', 'In the app', 'ovsellerapp://listings'],
    ],
  },
  'dashboard/growth/sales-heat-map': {
    title: 'Where your buyers live',
    lead: 'Pieces sold lately, by state',
    bars: shop.states,
    rows: shop.states
      .slice(0, 3)
      .map(([state, units]) => [state, `${units} pieces`, [`${units} pieces went to ${state}.`]]),
  },
  'dashboard/selection-insights': {
    title: 'What to sell next',
    lead: 'Buyers look for these, and few shops near you have them.',
    rows: [
      ['Steel lunch boxes', '1,240 searches a day', ['They sell best between ₹399 and ₹549.']],
      ['Copper bottles', '860 searches a day', ['One litre is what most buyers want.']],
      ['Block print bedsheets', '790 searches a day', ['Double size, with two pillow covers.']],
    ],
  },
  'dashboard/listings-management/customerFeedbackInsightsDashboard': {
    title: 'What buyers say',
    lead: 'From the ratings and returns of the last 30 days',
    rows: shop.bestSellers
      .slice(0, 4)
      .map(([product, units], index) => [
        product,
        `${(4.6 - index * 0.2).toFixed(1)} ★`,
        [`${units} sold lately.`, 'Buyers like the finish and ask for a stronger box.'],
      ]),
  },
  'dashboard/road-to-galvora': {
    title: 'The road to Galvora',
    lead: 'The biggest sale of the season begins on 8 January.',
    rows: [
      ['Get your prices ready', 'By 4 January', ['Products with an offer are shown first.']],
      [
        'Fill your stock',
        `${shop.soldOut.length} products are sold out`,
        shop.soldOut.length ? shop.soldOut : ['Everything is in stock.'],
      ],
    ],
  },
  'dashboard/challenges/home-page': {
    title: 'Challenges',
    lead: 'Small goals, with a reward for each.',
    rows: [
      ['Ship 50 orders in time', '41 done · ₹500 for ads', '#dashboard/challenges/task-list'],
      ['List 10 new products', '6 done · a badge', ['Four more to go until the end of the month.']],
    ],
  },
  'dashboard/challenges/task-list': {
    title: 'Your tasks',
    lead: 'Ship 50 orders in time',
    figures: {Done: '41', 'To go': '9'},
  },
  'dashboard/partner-services/home': {
    title: 'Partner services',
    lead: 'People who know the marketplace, at fixed prices.',
    rows: [
      ['Photographers near you', 'From ₹99 a product', ['Three studios in Bengaluru are free.']],
      ['Catalogue writers', 'From ₹49 a product', ['Titles and texts in two days.']],
      ['Tax advisers', 'From ₹799 a month', ['Your GST returns, filed in time.']],
    ],
  },
  'signUp/accountCreation/new': {
    title: 'Become a seller',
    lead: 'Reach buyers in every corner of India. All you need is a GST number and a bank account.',
    rows: [
      [
        'Continue with your phone number',
        'We send you a code',
        ['New shops are opened on a computer, at seller.orvanta.test.'],
      ],
    ],
    event: 'sign_up_opened',
  },
});
