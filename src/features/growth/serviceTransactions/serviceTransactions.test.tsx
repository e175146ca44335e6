import {fireEvent, screen} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import type * as FakeFiles from '@/platform/__mocks__/files';

const {server, reply} = jest.requireMock<typeof FakeFiles>('@/platform/files');

const txn = {
  service_name: 'Ads/Plan & More',
  total_amount: 499,
  transaction_status: 'SUCCESS',
  payment_date: '2024-03-22T14:05:00',
  payment_instrument: null,
  entity_id: 'E#1',
  service_details: 'One month',
  invoice_status: 'CREATED',
};

const historyOf = (list: object[] | null) => ({
  data: {getServiceTxnHistory: {payment_data_list: list}},
});

test('an invoice is asked for by what was paid, and the seller hears whether it came', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: 'getServiceTxnHistory', body: historyOf([txn])});
  await openRoute('ServiceTxn');
  await screen.findByText('22 Mar 2024, 2:05 PM');

  server.answer = () => reply(500, '');
  fireEvent.press(await screen.findByText('Download Invoice'));
  await screen.findByText('Failed to download Invoice_Ads/Plan & More_2024-03-22.pdf!');
  const answer = jest.fn((_url: string) => reply(200, '%PDF-1.4'));
  server.answer = answer;
  fireEvent.press(screen.getByText('Download Invoice'));
  await screen.findByText(/has been downloaded successfully!$/);
  expect(answer.mock.lastCall?.[0]).toMatch(
    /downloadInvoice&entity_id=E%231&service_name=Ads%2FPlan%20%26%20More&payment_date=2024-03-22$/,
  );
});

test('a list that failed can be asked for again; an empty one says so', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: 'getServiceTxnHistory', status: 400});
  marketplace.next({path: 'getServiceTxnHistory', body: historyOf(null)});
  await openRoute('ServiceTxn');
  fireEvent.press(await screen.findByText('RETRY'));
  await screen.findByText('No items found.');
});
