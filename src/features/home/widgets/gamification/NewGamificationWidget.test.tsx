import {fireEvent, screen} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {watchWay} from '@test/watchWay';
import {NewGamificationWidget} from './NewGamificationWidget';

async function openChallenge(fields: object) {
  const marketplace = await openMarketplace('demo');
  const gamificationWidget = {
    identifier: 'B&12',
    status: 'NEW',
    title: 'Quick Dispatcher',
    description: 'Be quick.',
    duration: null,
    takes: '1',
    icon: {url: 'https://p.test/i.png', text_url: null, color: null},
    reward: {type: 'CUP', description: {title: 'A golden cup', sub_title: null}},
    sequence: null,
    tasks: {total: 5, completed: 0},
    ...fields,
  };
  marketplace.next({path: 'Homepage_getGamificationWidget', body: {data: {gamificationWidget}}});
  renderFeature('Homepage', NewGamificationWidget);
  await screen.findByText('View Challenge');
}

test.each([
  [{}, 'Complete 5 tasks (Takes 1 day)'],
  [{takes: '7 days'}, 'Complete 5 tasks (Takes 7 days)'],
  [{status: 'IN_PROGRESS', tasks: {total: 5, completed: 2}}, '2 / 5 Completed'],
  [{status: 'IN_PROGRESS', tasks: {total: 5, completed: 5}}, 'All tasks are complete'],
  [{status: 'STALE', tasks: {total: 5, completed: 3}}, 'Challenge Expired'],
])('a challenge with %j reads "%s"', async (fields, words) => {
  await openChallenge(fields);
  expect(screen.getByText(words)).toBeOnTheScreen();
});

test('a challenge of which little is known shows that little, and leads to its tasks', async () => {
  await openChallenge({icon: null, tasks: null, reward: null});
  expect(screen.getByText('Win "Quick Dispatcher" Badge')).toBeOnTheScreen();
  const way = watchWay();
  fireEvent.press(screen.getByText('View Challenge'));
  expect(way()).toMatchObject({
    name: 'Gamification',
    params: {page: 'task_list', badgeId: 'B&12'},
  });
});
