import {fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {PaginatedView, type PaginatedViewProps} from './PaginatedView';

type Props = PaginatedViewProps<string, object>;

const page = {list: ['ticket'], hasMore: false, isFirstPage: false};
const nothing = {list: [], hasMore: false, isFirstPage: true};
const failing = async () => Promise.reject(new Error('offline'));
const paginatedActions = {
  getFirstPage: jest.fn(failing),
  getNextPage: jest.fn(failing),
  refreshList: jest.fn(failing),
  resetList: jest.fn(),
};

const list = (props: Partial<Props>) => (
  <PaginatedView
    data={page}
    loading={false}
    paginatedActions={paginatedActions}
    params={{}}
    renderItem={({item}) => <Text>{item}</Text>}
    {...props}
  />
);

beforeEach(() => jest.clearAllMocks());

test('the first page loads at first and for each query that is applied; leaving resets the list', () => {
  const open = {bucket: 'OPEN'};
  const {rerender, unmount} = render(list({params: open}));
  rerender(list({params: open}));
  rerender(list({params: {bucket: 'OPEN'}}));
  expect(paginatedActions.getFirstPage.mock.calls).toEqual([[open], [open]]);
  unmount();
  expect(paginatedActions.resetList).toHaveBeenCalledTimes(1);
});

test('a failed first page offers "RETRY", a failed later one keeps the rows', () => {
  const {rerender} = render(list({data: nothing, error: 'offline'}));
  fireEvent.press(screen.getByText('RETRY'));
  expect(paginatedActions.getFirstPage).toHaveBeenCalledTimes(2);
  rerender(list({error: 'offline'}));
  expect(screen.getByText('ticket')).toBeOnTheScreen();
});

test('rows follow what the caller names as their further data', () => {
  const count = {current: 1};
  const renderItem = () => <Text>{count.current}</Text>;
  const {rerender} = render(list({renderItem, extraData: 1}));
  count.current = 2;
  rerender(list({renderItem, extraData: 2}));
  expect(screen.getByText('2')).toBeOnTheScreen();
});
