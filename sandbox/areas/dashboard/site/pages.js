// What the pages hold, by their address behind the "#". A row is a label, a short note and, on the
// page that it opens, some lines; or the address that it leads to. Some pages depend on their query.
const rupees = amount => `₹${amount.toLocaleString('en-IN')}`;

const visitor = {
  name: 'Your shop',
  business: {},
  days: [],
  states: [],
  bestSellers: [],
  soldOut: [],
  soldOutInCarts: [],
  places: [],
  tickets: [],
  topics: [],
  toSell: {bestSellers: [], soldOut: []},
  challenge: {tasks: {}},
};

const count = (number, one, many = `${one}s`) => `${number} ${number === 1 ? one : many}`;

/** Adds to what the marketplace knows of the shop, and goes on to another page. */
const saving =
  (change, next, kind) =>
  async ({open, save}) =>
    (await save(change, kind)) && open(next);

/** What the seller writes, to support. */
const writing = (label, about, next) => ({
  field: {label},
  buttons: {SEND: context => saving({...about, text: context.text}, next, 'tickets')(context)},
});

/** The account is asked for on the way into the marketplace, and by the profile. */
const bankAccount = ({bank, account, isAccountConfirmed}, next) =>
  account
    ? {
        title: 'Bank account',
        lead: `${bank}, ends in ${account}`,
        lines: ['Payments reach it every Tuesday and Friday.'],
        buttons: isAccountConfirmed
          ? {}
          : {'CONFIRM THIS ACCOUNT': saving({isAccountConfirmed: true}, next)},
      }
    : {
        title: 'Add your bank account',
        lead: 'We send ₹1 to see that it is yours.',
        field: {label: 'Account number', inputMode: 'numeric'},
        buttons: {SAVE: context => saving({account: context.text}, next)(context)},
      };

const plans = {
  11: {name: 'Growth Basic', price: 499, note: ''},
  12: {name: 'Growth Plus', price: 1499, note: ', with ₹500 for ads'},
};

/** Why a group of products is recommended, by the name that the app has for the group. */
const reasonsToSell = {
  best_seller_recommendation: 'The best sellers in your categories.',
  out_of_stock_product_recommendation: 'Buyers look for these, and other shops have sold them out.',
  event_recommendation: 'Buyers will look for these at the Republic Day Sale.',
};

export const pagesOf = (shop = visitor) => ({
  dashboard: {
    title: shop.name,
    lead: 'Your shop at a glance.',
    figures: {'Sold in 7 days': rupees(shop.amount ?? 0), Tier: shop.tier ?? '–'},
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
      ['Confirm your GST number', 'Done', [`${shop.business.gstin} belongs to your business.`]],
      [
        'Add your bank account',
        shop.business.account ? 'Done' : 'Needs 2 minutes',
        '#dashboard/sellerOnboarding/account',
      ],
      ['List your first product', 'Photos, a title and a price', 'ovsellerapp://listings'],
    ],
  },
  'dashboard/sellerOnboarding/account': bankAccount(shop.business, 'dashboard/sellerOnboarding'),
  'dashboard/profile': {
    title: 'My profile',
    lead: `${shop.name} · ${shop.email}`,
    rows: [
      [
        'Business details',
        'GST and PAN confirmed',
        [
          `Owner ${shop.business.owner}`,
          `GSTIN ${shop.business.gstin}`,
          `PAN ${shop.business.pan}`,
          `Phone ${shop.phone}`,
          `E-mail ${shop.email}`,
        ],
      ],
      [
        'Bank account',
        shop.business.account ? `Ends in ${shop.business.account}` : 'None yet',
        '#dashboard/profile/account',
      ],
      [
        'Signature on invoices',
        shop.business.hasSignature ? 'In use' : 'Missing',
        '#dashboard/profile/signature',
      ],
      ['Pickup addresses', `${shop.places.length} in use`, shop.places],
      [
        'Holidays',
        'None planned',
        ['While you are away, buyers see your products as not available.'],
      ],
    ],
  },
  'dashboard/profile/account': bankAccount(shop.business, 'dashboard/profile'),
  'dashboard/profile/signature': {
    title: 'Signature on invoices',
    lead: shop.business.hasSignature
      ? `Invoices are signed by ${shop.business.owner}.`
      : 'Buyers who claim tax credit ask for it.',
    buttons: shop.business.hasSignature
      ? {}
      : {
          [`SIGN AS ${shop.business.owner?.toUpperCase()}`]: saving(
            {hasSignature: true},
            'dashboard/profile',
          ),
        },
  },
  'dashboard/assistance/node/landing': {
    title: 'Help centre',
    lead: 'Most sellers find their answer here.',
    rows: [
      [
        'My tickets',
        'What you have asked us',
        shop.hasDrawer ? 'ovsellerapp://support/SupportHome' : '#dashboard/assistance/tickets',
      ],
      ['Packaging guide', 'PDF', 'static/packaging-guide.pdf'],
      [
        'Sellers’ community',
        'Opens another site',
        `http://127.0.0.1:${location.port}/community.html`,
      ],
    ],
  },
  'dashboard/assistance/tickets': {
    title: 'My tickets',
    lead: shop.tickets.length ? 'The latest first' : 'You have not asked us anything yet.',
    rows: [
      ['New ticket', 'Ask us something', '#dashboard/assistance/topics'],
      ...shop.tickets.map(({id, subject, status}) => [
        subject,
        status,
        `#dashboard/assistance/ticket?id=${id}`,
      ]),
    ],
  },
  'dashboard/assistance/ticket': ({id}) => {
    const ticket = shop.tickets.find(known => known.id === id);
    return {
      title: ticket?.subject ?? 'This ticket is no longer here',
      lead: ticket?.status,
      lines: ticket?.messages,
      ...(ticket?.isOver === false &&
        writing('Your answer', {ticket: id}, `dashboard/assistance/ticket?id=${id}`)),
    };
  },
  'dashboard/assistance/topics': {
    title: 'New ticket',
    lead: 'What is it about?',
    rows: shop.topics.map(({id, kind, topic}) => [
      topic,
      kind,
      `#dashboard/assistance/question?about=${id}`,
    ]),
  },
  'dashboard/assistance/question': ({about}) => ({
    title: shop.topics.find(({id}) => id === about)?.topic,
    lead: 'Tell us more, and we answer within a day.',
    ...writing('Your question', {about}, 'dashboard/assistance/tickets'),
  }),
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
      'PAY NOW': async ({tellApp}) => {
        await fetch(`plans/${clientRefId.replace('plan-', '')}`, {method: 'POST'});
        tellApp({data: {clientRefId, status: 'SUCCESS'}});
      },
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
          `You sold for ${rupees(shop.amount ?? 0)}.`,
          `${shop.inTime ?? 100}% of your orders left in time.`,
          `${count(shop.returned ?? 0, 'return was', 'returns were')} asked for.`,
        ],
      ],
      ...(shop.fewerClicks
        ? [
            [
              'Clicks on your top products',
              `${shop.fewerClicks}% fewer than the week before`,
              ['Better photos and prices bring buyers back.'],
            ],
          ]
        : []),
      ...(shop.soldOutInCarts.length
        ? [
            [
              'In carts, but sold out',
              count(shop.soldOutInCarts.length, 'product'),
              shop.soldOutInCarts,
            ],
          ]
        : []),
      ['Your listings', 'In the app', 'ovsellerapp://listings'],
    ],
  },
  'dashboard/growth/sales-heat-map': {
    title: 'Where your buyers live',
    lead: 'Pieces sold in the last 30 days, by state',
    bars: shop.states,
    rows: shop.states
      .slice(0, 3)
      .map(([state, units]) => [
        state,
        count(units, 'piece'),
        [`${count(units, 'piece')} went to ${state}.`],
      ]),
  },
  'dashboard/selection-insights': ({tab}) => ({
    title: 'What to sell next',
    lead: reasonsToSell[tab] ?? 'Buyers look for these, and few shops near you have them.',
    rows: shop.toSell[
      tab === 'out_of_stock_product_recommendation' ? 'soldOut' : 'bestSellers'
    ].map(({kind, from, to}, index) => [
      kind,
      `${['1,240', '860', '790'][index]} searches a day`,
      [`Most buyers pay between ${rupees(from)} and ${rupees(to)}.`],
    ]),
  }),
  'dashboard/listings-management/customerFeedbackInsightsDashboard': {
    title: 'What buyers say',
    lead: 'From the ratings and returns of the last 30 days',
    rows: shop.bestSellers.map(([product, units], index) => [
      product,
      `${(4.6 - index * 0.2).toFixed(1)} ★`,
      [`${units} sold.`, 'Buyers like the finish and ask for a stronger box.'],
    ]),
  },
  'dashboard/road-to-galvora': {
    title: 'The road to Galvora',
    lead: `The biggest sale of the season begins on ${shop.sale?.start}.`,
    rows: [
      [
        'Get your prices ready',
        `By ${shop.sale?.join}`,
        ['Products with an offer are shown first.'],
      ],
      [
        'Fill your stock',
        `${count(shop.soldOut.length, 'product is', 'products are')} sold out`,
        shop.soldOut.length ? shop.soldOut : ['Everything is in stock.'],
      ],
    ],
  },
  'dashboard/challenges/home-page': {
    title: 'Challenges',
    lead: 'Small goals, with a reward for each.',
    rows: [
      [
        shop.challenge.title,
        `${shop.challenge.tasks.completed} of ${shop.challenge.tasks.total} done · ₹500 for ads`,
        '#dashboard/challenges/task-list',
      ],
      ['List 10 new products', '6 done · a badge', ['Four more to go until the end of the month.']],
    ],
  },
  'dashboard/challenges/task-list': {
    title: shop.challenge.title,
    lead: shop.challenge.description,
    figures: {
      'Tasks done': shop.challenge.tasks.completed,
      'To go': shop.challenge.tasks.total - shop.challenge.tasks.completed,
    },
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
