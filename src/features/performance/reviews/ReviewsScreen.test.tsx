import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';

const page = (titles: string[], more: object = {}) => ({
  title: 'What buyers say',
  reviews: {cards: titles.map(primary_callout => ({primary_callout})), ...more},
});

async function openReviews(first: object, params?: Record<string, string>) {
  const marketplace = await openMarketplace('demo');
  const answer = (body: object) => marketplace.next({path: '/PRODUCT_REVIEW', body});
  answer(first);
  await openRoute('Performance', {screen: 'Reviews', params});
  await screen.findByText(/What buyers say|No Reviews/);
  const asked = () =>
    marketplace.calls.filter(({path}) => path.endsWith('PRODUCT_REVIEW')).map(({query}) => query);
  return {...marketplace, answer, asked};
}

const showMore = () => fireEvent.press(screen.getByText('Show more...'));

test('page by page to the end, once through a failure', async () => {
  const {next, answer, asked} = await openReviews(page(['Good'], {next_page_id: 'p2'}), {
    listing: 'L1',
  });
  next({path: '/PRODUCT_REVIEW', status: 500});
  showMore();
  expect(await screen.findByText('Could not load more reviews.')).toBeOnTheScreen();

  answer({...page(['Good', 'Fine'], {has_more: false}), title: 'Page 2'});
  showMore();
  await screen.findByText('Fine');
  expect(screen.getAllByText('Good')).toHaveLength(2);
  expect(screen.getByText('What buyers say')).toBeOnTheScreen();
  expect(screen.queryByText('Show more...')).not.toBeOnTheScreen();
  const query = {listing: 'L1', page_size: '10'};
  expect(asked()).toEqual([query, {...query, page_id: 'p2'}, {...query, page_id: 'p2'}]);
});

test('pages that the server does not name are counted; an empty one ends the list', async () => {
  const {answer, asked} = await openReviews(page(['Good']));
  answer(page(Array.from({length: 10}, () => 'Fine')));
  showMore();
  await waitFor(() => expect(screen.getAllByText('Fine')).not.toHaveLength(0));
  answer(page([]));
  showMore();
  await waitFor(() => expect(screen.queryByText('Show more...')).not.toBeOnTheScreen());
  await waitFor(() => expect(asked().map(({page_id}) => page_id)).toEqual([undefined, '1', '2']));
});

test.each([
  ['one page that says so', page(['Good'], {has_more: false})],
  ['no reviews', {title: 'Page', reviews: null}],
])('%s: nothing more to show', async (_name, first) => {
  await openReviews(first);
  expect(screen.queryByText('Show more...')).not.toBeOnTheScreen();
});

test('reviews that can’t be had: the server says why, and they are asked for again', async () => {
  const {next} = await openMarketplace('demo');
  next({path: '/PRODUCT_REVIEW', status: 404, body: {error_text: 'Back on Monday.'}});
  await openRoute('Performance', {screen: 'Reviews'});
  await screen.findByText('Back on Monday.');
  fireEvent.press(screen.getByText('RETRY'));
  await screen.findByText('Show more...');
});
