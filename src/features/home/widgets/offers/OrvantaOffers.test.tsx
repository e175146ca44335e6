import {act, fireEvent, screen} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {watchWay} from '@test/watchWay';
import {OrvantaOffers} from './OrvantaOffers';
import {getPromotionDeeplinkPath} from './promotionLink';

const now = () => Math.floor(Date.now() / 1000);

interface Offers {
  events?: object[];
  cohortOffers?: object;
  tags?: [name: string, priority: number][];
  cohorts?: string[];
}

async function openOffers({events = [], cohortOffers = {}, tags = [], cohorts = []}: Offers) {
  const marketplace = await openMarketplace('demo');
  const answers = {
    promotions_getPromotionsTags: {
      promotionTags: tags.map(([tag_name, priority]) => ({tag_name, priority})),
    },
    promotions_getPromotionsConfigV2: {
      promotionConfig: {offerWidgetConfig: {events, cohortOffers}},
    },
    promotions_getPromotionsCohorts: {promotionCohorts: cohorts},
  };
  for (const [path, answer] of Object.entries(answers)) {
    // Asked for anew at each midnight.
    marketplace.next({path, body: {data: {[path]: answer}}, times: 5});
  }
  renderFeature('Homepage', OrvantaOffers);
  await screen.findByText('Orvanta Offers');
  await act(() => jest.advanceTimersByTimeAsync(0));
}

const sale = (startsIn: number, endsIn: number, ctaLabel = 'Join') => ({
  img: 'https://p.test/sale.png',
  ctaAction: 'https://sale.test',
  ctaLabel,
  saleStartTime: now() + startsIn,
  saleEndTime: now() + endsIn,
});

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

test('a sale counts down to its start, then to its end, and then takes nobody in', async () => {
  jest.setSystemTime(now() * 1000);
  await openOffers({events: [sale(-20, -10), sale(5, 72 * 3600 + 309 + 5)]});
  expect(screen.getByText('Sale starts in')).toBeOnTheScreen();
  await pass(5);
  expect(screen.getByText('Sale ends in')).toBeOnTheScreen();
  expect(screen.getByText('72 : 5 : 9')).toBeOnTheScreen();
  expect(screen.getByText('Join')).toBeOnTheScreen();
  await pass(72 * 3600 + 309);
  expect(screen.getByText('Sale ended')).toBeOnTheScreen();
  expect(screen.queryByText('Join')).not.toBeOnTheScreen();
});

test('arrows lead through sales, themes and offers for the own group, and no further', async () => {
  await openOffers({
    events: [sale(-9, 73 * 3600 + 60)],
    cohortOffers: {
      'DEFAULT-COHORT': [{OfferTitle: 'For all', OfferCallout: null, ctaAction: null}],
      GOLD: [{OfferTitle: 'For gold', OfferCallout: 'Now', ctaAction: 'https://gold.test'}],
      WOOD: [{OfferTitle: 'For wood', OfferCallout: null, ctaAction: null}],
    },
    tags: [
      ['Winter', 1],
      ['All Offers', 9],
      ['Buy 2 & Save', 5],
      ['Summer', 2],
      ['Rain', 3],
    ],
    cohorts: ['GOLD', 'DEFAULT-COHORT'],
  });
  const next = screen.getByLabelText('Next offers');
  expect(screen.getByText('3 Days')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('Previous offers'));
  expect(screen.getByText('1 / 3')).toBeOnTheScreen();

  fireEvent.press(next);
  expect(
    screen.getAllByText(/^(Buy|Rain|Summer|Winter|All)/).map(text => text.props.children),
  ).toEqual(['Buy 2 & Save', 'Rain', 'Summer']);
  const way = watchWay();
  fireEvent.press(screen.getByText('Buy 2 & Save'));
  expect(way()).toMatchObject({
    name: 'Promotions',
    params: {screen: 'PromotionsHome', params: {tagName: 'Buy 2 & Save'}},
  });

  fireEvent.press(next);
  fireEvent.press(next);
  expect(screen.getByText('3 / 3')).toBeOnTheScreen();
  expect(screen.getByText('For gold')).toBeOnTheScreen();
});

test('themes are for sellers who are in no special group', async () => {
  const cohortOffers = {GOLD: [{OfferTitle: 'For gold', OfferCallout: null, ctaAction: null}]};
  await openOffers({cohortOffers, tags: [['Winter', 1]], cohorts: ['GOLD']});
  expect(screen.getByText('For gold')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Next offers')).not.toBeOnTheScreen();
});

const list = 'https://seller.test/index.html#dashboard/promo/ov/listV2';

test.each([
  ['', ''],
  [
    `${list}?a=1&offerId=ab-12-cd`,
    'ovsellerapp://seller.orvanta.test/promotions/detail?offerId=ab%3A12%3Acd',
  ],
  [`${list}?a=1`, 'ovsellerapp://seller.orvanta.test/promotions'],
  [
    'https://sale.test?to=#dashboard/promo/ov/listV2',
    'https://sale.test?to=#dashboard/promo/ov/listV2',
  ],
])('the link "%s" becomes "%s"', (link, path) => expect(getPromotionDeeplinkPath(link)).toBe(path));
