import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import {resetForm} from '@test/resetForm';
import {type BuyerQnsStatus} from '@/kits/buyerQuestions';
import {navigationRef} from '@/runtime/links';
import {MakeRequest} from '@/runtime/net';
import {submitAnswerFetcher} from './detail/requests';
import {type BuyerQuestion, type QuestionedProduct, type QuestionPage} from './shared/records';

// Else a test doesn't see where a slide has got to.
jest.mock('@/ui/layout/nativeDriver', () => ({useNativeDriver: false}));

const ask = async <Row,>(path: string, isPriority = true) =>
  (
    await MakeRequest<QuestionPage<Row>>({
      path: `/buyersQuestions/question/${path}`,
      params: {pageNo: 0, pageSize: 50, isPriority},
    })
  ).data!.data!;

/** The first product with questions of a status. */
async function openProduct(status: BuyerQnsStatus) {
  const marketplace = await openMarketplace('demo');
  const [product] = await ask<QuestionedProduct>(`${status}/osn`);
  const {productId: osn, answersCount} = product.answeredProductListInfo;
  marketplace.calls.length = 0;
  await openRoute('BuyerQns', {screen: 'BuyerQnsDetail', params: {osn, status}});
  const box = () => screen.findByLabelText('Your answer');
  return {marketplace, osn, count: answersCount!, box};
}

async function answer(text: string) {
  fireEvent.changeText(await screen.findByLabelText('Your answer'), text);
  // The second tap comes before the first has been drawn.
  const submit = screen.getByText('Submit');
  await act(async () => [submit, submit].forEach(button => fireEvent.press(button)));
}

test('answering one question after another skips none', async () => {
  const {marketplace, osn, count} = await openProduct('ASSIGNED');
  expect(count).toBe(25);
  for (let place = 1; place <= count; place++) {
    await screen.findByText(`${place}/25 questions`);
    await answer(`Answer ${place}`);
  }
  const answers = marketplace.calls.filter(({method}) => method === 'POST');
  const ids = answers.flatMap(({text}) => (JSON.parse(text) as {qid?: string}).qid ?? []);
  expect(new Set(ids).size).toBe(25);

  // The last one stays in view: changed, it is the same question still.
  fireEvent.press(await screen.findByText('Edit'));
  marketplace.next({path: '/question/ASSIGNED', status: 500, body: {message: 'Down'}});
  await answer('Better');
  await screen.findByText('Down');
  await answer('Better');
  const left = await ask<QuestionedProduct>('ASSIGNED/osn');
  expect(left.map(({answeredProductListInfo}) => answeredProductListInfo.productId)).not.toContain(
    osn,
  );
});

test('a question that was awaited is seen once it comes', async () => {
  const page = moment();
  const {marketplace} = await openProduct('ASSIGNED');
  await screen.findByText('1/25 questions');
  marketplace.next({path: '/question/ASSIGNED', after: page.comes});
  for (let place = 2; place <= 11; place++) fireEvent.press(screen.getByLabelText('Next question'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await act(async () => page.come());
  const box = await screen.findByLabelText('Your answer');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(box).toBeVisible();
});

test('where fewer questions come than were counted nobody waits for the others', async () => {
  const {marketplace} = await openProduct('ASSIGNED');
  await screen.findByText('1/25 questions');
  marketplace.next({path: '/question/ASSIGNED', status: 500, body: {}});
  marketplace.next({path: '/question/ASSIGNED', status: 200, body: {data: []}});
  const next = () => fireEvent.press(screen.getByLabelText('Next question'));
  for (let place = 2; place <= 11; place++) next();
  fireEvent.press(await screen.findByText('RETRY'));
  await screen.findByText('Some error occurred.');
  expect(screen.queryByText('RETRY')).not.toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('Previous question'));
  await answer('Yes');
  await screen.findByText('Edit');
});

test('no error takes the place of an answer that was sent while the last questions came', async () => {
  const sent = moment();
  const {marketplace} = await openProduct('ASSIGNED');
  await screen.findByText('1/25 questions');
  marketplace.next({path: 'GET /buyersQuestions/question/ASSIGNED', body: {data: []}, delay: 1000});
  marketplace.next({path: 'POST /buyersQuestions/question/ASSIGNED', after: sent.comes});
  for (let place = 2; place <= 10; place++) fireEvent.press(screen.getByLabelText('Next question'));
  await answer('Yes');
  await waitFor(() => expect(screen.getByLabelText('Next question')).toBeDisabled());
  await act(async () => sent.come());
  await screen.findByText('Edit');
  screen.getByText('10/25 questions');
});

test('a rejected answer says why; a better one goes out again unless the server refuses it', async () => {
  const {marketplace, box} = await openProduct('REJECTED');
  await screen.findByText('Answer rejected because it does not answer the question.');
  fireEvent.press(screen.getByText('Edit'));
  marketplace.next({path: '/question/REJECTED', lose: 'call'});
  await answer('Call me: 98450 11221');
  await screen.findByText(/^No connection/);
  expect((await box()).props.value).toBe('Call me: 98450 11221');
  const submit = () => screen.getByRole('button', {name: 'Submit'});
  await act(async () => fireEvent.press(submit()));
  await screen.findByText('Please leave out phone numbers.');
  expect(submit()).toBeDisabled();
});

test.each([
  ['one of the other kind', true, 'Can I return it if it does not fit?', 'itself'],
  ['one on a further page', false, 'Is the box included? (17)', 'itself'],
  ['one that was answered since', false, 'Does it come in other colours?', 'no other one'],
])('%s opens %s', async (_which, isPriority, text, shown) => {
  await openMarketplace('demo');
  const status = shown === 'itself' ? 'ASSIGNED' : 'APPROVED';
  const questions = await ask<BuyerQuestion>(status, isPriority);
  const {id, productId} = questions.find(
    ({questionDetail}) => questionDetail.text === text,
  )!.questionDetail;
  const params = {osn: productId!, status: 'ASSIGNED', questionId: id, isPriority: false};
  await openRoute('BuyerQns', {screen: 'BuyerQnsDetail', params});
  await screen.findByText(shown === 'itself' ? text : /^This question is no longer here/);
});

async function leaveAndReturn(osn: string, status = 'ASSIGNED', questionId?: string) {
  await act(async () => navigationRef.navigate('BuyerQns', {screen: 'BuyerQnsList', pop: true}));
  expect(screen.queryByLabelText('Your answer')).not.toBeOnTheScreen();
  const params = {osn, status, questionId};
  await act(async () => navigationRef.navigate('BuyerQns', {screen: 'BuyerQnsDetail', params}));
}

test('half an answer is there again, whatever led away from it', async () => {
  const {osn, box} = await openProduct('ASSIGNED');
  fireEvent.changeText(await box(), 'It weighs');
  await leaveAndReturn(osn);
  expect((await box()).props.value).toBe('It weighs');
  await answer('It weighs 700 grams');
  await leaveAndReturn(osn);
  expect((await box()).props.value).toBe('');
});

test('a half-changed answer leaves the given one in sight, and gives way to a newer one', async () => {
  const {osn, box} = await openProduct('APPROVED');
  const [question] = await ask<BuyerQuestion>('APPROVED', false);
  const {value} = (await box()).props;
  const changeHalf = async (status = 'APPROVED') => {
    fireEvent.changeText(await box(), 'Yes, it');
    expect(screen.queryByText('RESET')).not.toBeOnTheScreen();
    await leaveAndReturn(osn, status, question.questionDetail.id);
    expect((await box()).props.value).toBe('Yes, it');
  };
  await changeHalf();
  screen.getByText(`“${value}”`);
  screen.getByText(/^Answer approved/);
  screen.getByText('Submit');
  await resetForm();
  expect((await box()).props.value).toBe(value);
  screen.getByText('Edit');

  await changeHalf();
  await submitAnswerFetcher('APPROVED', question, {osn, answer: 'Yes, in Pune.'});
  // As the server's own lists may call it.
  await leaveAndReturn(osn, 'IN_PROGRESS', question.questionDetail.id);
  expect((await box()).props.value).toBe('Yes, in Pune.');

  await changeHalf('IN_REVIEW');
  await answer('Yes, it is.');
  await screen.findByText('Edit');
  expect((await box()).props.value).toBe('Yes, it is.');
  fireEvent.changeText(await box(), 'Yes, it');
  expect(screen.queryByText('RESET')).not.toBeOnTheScreen();
});

test('an answer that was changed and changed back is as it was, also at the next visit', async () => {
  const {osn, box} = await openProduct('REJECTED');
  const {value} = (await box()).props;
  fireEvent.changeText(await box(), `${value}!`);
  fireEvent.changeText(await box(), value);
  await leaveAndReturn(osn, 'REJECTED');
  await screen.findByText(/^Answer rejected because/);
});

test('an answer that arrives late does not lead away from the next one', async () => {
  const {marketplace, box} = await openProduct('ASSIGNED');
  await box();
  const answered = moment();
  marketplace.next({path: '/question/ASSIGNED', after: answered.comes});
  await answer('It weighs 700 grams');
  fireEvent.press(screen.getByLabelText('Next question'));
  fireEvent.press(screen.getByLabelText('Next question'));
  fireEvent.changeText(await box(), 'Half an');
  await act(async () => answered.come());
  await screen.findByText(/^Answer submitted/);
  screen.getByText('3/25 questions');
  expect((await box()).props.value).toBe('Half an');
});

test('an answer that fails after the seller has gone on is told, and stays', async () => {
  const {marketplace, osn, box} = await openProduct('ASSIGNED');
  await box();
  const [{questionDetail}] = await ask<BuyerQuestion>('ASSIGNED');
  const refused = moment();
  marketplace.next({path: '/question/ASSIGNED', status: 500, after: refused.comes});
  await answer('It weighs 700 grams');
  fireEvent.press(screen.getByLabelText('Next question'));
  await act(async () => refused.come());
  await screen.findByText(`Your answer to “${questionDetail.text}” was not sent.`);
  fireEvent.press(screen.getByLabelText('Previous question'));
  expect((await box()).props.value).toBe('It weighs 700 grams');
  await leaveAndReturn(osn);
  expect((await box()).props.value).toBe('It weighs 700 grams');
});

test('too long an answer is not sent, and none is asked for', async () => {
  const {marketplace} = await openProduct('ASSIGNED');
  await answer('x'.repeat(201));
  screen.getByText('Keep your answer short');
  await answer('');
  screen.getByText('Enter an answer.');
  const sent = marketplace.calls.filter(({method}) => method === 'POST').map(({path}) => path);
  expect(sent).not.toContain('/buyersQuestions/question/ASSIGNED');
});

test('a link with a made-up status asks for the unanswered questions and nothing else', async () => {
  const marketplace = await openMarketplace('demo');
  await openRoute('BuyerQns', {
    screen: 'BuyerQnsDetail',
    params: {osn: 'X', status: '../../user/logout'},
  });
  await screen.findByText('There are no such questions about this product.');
  const paths = marketplace.calls.map(({path}) => path).filter(path => !path.includes('ingestion'));
  expect(paths).toEqual(['/buyersQuestions/question/ASSIGNED']);
});

test('the list follows the answers and the stars, unless the server refuses a star', async () => {
  const marketplace = await openMarketplace('demo');
  const [first] = await ask<BuyerQuestion>('ASSIGNED');
  await openRoute('BuyerQns');
  await screen.findByText('25 Questions');
  marketplace.next({path: `/bookmark/${first.questionDetail.id}/true`, status: 500});
  const stars = () => screen.queryAllByLabelText('Remove the bookmark').length;
  const before = stars();
  fireEvent.press(screen.getAllByLabelText('Bookmark the question')[0]);
  expect(stars()).toBe(before + 1);
  await screen.findByText('The bookmark could not be changed.');
  expect(stars()).toBe(before);

  fireEvent.press(screen.getByText('25 Questions'));
  await answer('Yes');
  await act(async () => navigationRef.goBack());
  await screen.findByText('24 Questions');
  await screen.findByText('49');
});

test('on a slow line, too, the lists show at once what was answered', async () => {
  const marketplace = await openMarketplace('demo');
  const {length: count} = await ask('ASSIGNED');
  await openRoute('BuyerQns');
  const title = await screen.findByText(`Priority Questions (${count})`);
  const answersFirst = async (text: string) => {
    fireEvent.press((await screen.findAllByText(text))[0]);
    await screen.findByLabelText('Your answer');
    marketplace.next({path: 'GET /buyersQuestions/question/ASSIGNED', lose: 'line'});
    marketplace.next({path: 'GET /buyersQuestions/question/ASSIGNED/osn', lose: 'line'});
    marketplace.next({path: '/buyersQuestions/meta', lose: 'line'});
    await answer('Yes');
    await act(async () => navigationRef.goBack());
  };
  await answersFirst('25 Questions');
  screen.getByText('24 Questions');
  screen.getByText('49');
  await answersFirst('Is this made in India?');
  expect(title).toHaveTextContent(`Priority Questions (${count - 1})`);
});
