/** The pages by their address behind the "#". Others show that address as their title. */
const pages = {
  'dashboard/sellerOnboarding': {
    title: 'Open your shop in three steps',
    links: {'Add your bank account': '#dashboard/profile/bank'},
  },
  'dashboard/profile': {
    title: 'My profile',
    links: {
      'Business details': '#dashboard/profile/business',
      'Bank account': '#dashboard/profile/bank',
    },
  },
  'dashboard/support': {
    title: 'Help centre',
    links: {
      'My tickets': 'ovsellerapp://support/SupportHome',
      'Packaging guide (PDF)': 'static/packaging-guide.pdf',
      'Ask other sellers': `http://127.0.0.1:${location.port}/elsewhere.html`,
    },
  },
  'dashboard/growth/plans': {
    title: 'Growth plans',
    links: {'Choose Growth Plus': '#dashboard/growth/payment?planId=plus'},
  },
  'dashboard/growth/payment': {title: 'Pay for your plan'},
  'dashboard/growth/seller-insights': {
    title: 'Brivo insights',
    links: {
      'Business health': '#dashboard/growth/business-health',
      'Your listings': 'ovsellerapp://listings',
    },
  },
  'dashboard/growth/sales-heat-map': {
    title: 'Where your buyers live',
    links: {Karnataka: '#dashboard/growth/sales-heat-map/karnataka'},
  },
  'dashboard/selection-insights': {
    title: 'What to sell next',
    links: {'Steel lunch boxes': '#dashboard/selection-insights/lunch-boxes'},
  },
  'dashboard/listings-management/customerFeedbackInsightsDashboard': {
    title: 'What buyers say',
    links: {'Cotton Saree': '#dashboard/listings-management/saree'},
  },
  'dashboard/road-to-galvora': {
    title: 'The road to Galvora',
    links: {'Get your prices ready': '#dashboard/road-to-galvora/prices'},
  },
  'dashboard/challenges/home-page': {
    title: 'Challenges',
    links: {'Ship 50 orders in time': '#dashboard/challenges/task-list'},
  },
  'dashboard/challenges/task-list': {title: 'Your tasks'},
  'dashboard/partner-services/home': {
    title: 'Partner services',
    links: {'Photographers near you': '#dashboard/partner-services/photographers'},
    frame: `http://127.0.0.1:${location.port}/elsewhere.html`,
  },
  'signUp/accountCreation/new': {
    title: 'Become a seller',
    links: {'Continue with your phone number': '#signUp/accountCreation/phone'},
    event: 'sign_up_opened',
  },
};

const isInFrame = window.parent !== window;
const depth = () => history.state?.depth ?? 0;

// A phone's web view knows where its page is and carries its messages. For the frame that a
// browser shows instead, the page has to tell both by itself.
const tellFrame = message => window.parent.postMessage(message, '*');
const tellPlace = url => tellFrame({type: 'navigation', url, canGoBack: depth() > 0});
if (isInFrame) {
  window.ReactNativeWebView ??= {postMessage: tellFrame};
  addEventListener('message', ({data}) => data === 'goBack' && history.back());
}

const tellApp = message => window.ReactNativeWebView?.postMessage(JSON.stringify(message));

function follow(click) {
  const url = new URL(click.target.href);
  const isHere = url.href.split('#')[0] === location.href.split('#')[0];
  if (!isHere && !isInFrame) return;
  click.preventDefault();
  if (!isHere) return tellPlace(url.href);
  history.pushState({depth: depth() + 1}, '', url);
  show();
}

const element = (tag, properties) => Object.assign(document.createElement(tag), properties);

const button = (textContent, message) =>
  element('button', {textContent, onclick: () => tellApp(message)});

function salesPicture() {
  const canvas = element('canvas', {width: 60, height: 40});
  const drawing = canvas.getContext('2d');
  [12, 20, 32].forEach((height, day) => drawing.fillRect(8 + 16 * day, 40 - height, 12, height));
  return canvas.toDataURL('image/png');
}

function show() {
  const address = location.hash.slice(1).split('?')[0] || 'dashboard';
  const {title, links = {}, frame, event} = pages[address] ?? {title: address};
  document
    .querySelector('main')
    .replaceChildren(
      element('h1', {textContent: title}),
      ...Object.entries(links).map(([textContent, href]) =>
        element('a', {textContent, href, onclick: follow}),
      ),
      button('Open the menu', {id: 'menu', action: 'open'}),
      button('Save the sales picture', {id: 'downloadBase64Image', action: salesPicture()}),
      ...(frame ? [element('iframe', {src: frame, title: 'Advertisement'})] : []),
    );
  if (event) tellApp({logEvent: {id: 'logEvent', event, [event]: {step: 'first'}}});
  if (isInFrame) tellPlace(location.href);
}

addEventListener('popstate', show);
show();

const {shopName} = await (await fetch('session')).json();
document.querySelector('[role=status]').textContent = shopName
  ? `Signed in as ${shopName}`
  : 'Not signed in';
