import {openMarketplace} from '@test/openMarketplace';
import {tellsTruly} from '@test/tellsTruly';
import {dataOf} from '@/runtime/net';
import {submitAnswerFetcher} from './detail/requests';
import {priorityQuestionsFetcher} from './home/requests';
import {flagQuestionFetcher} from './shared/requests';

async function openQuestion() {
  const [question] = dataOf(await priorityQuestionsFetcher(1, 'ASSIGNED')).data!;
  return question;
}

tellsTruly({
  async 'answer a buyer'(loseAnswerTo) {
    const question = await openQuestion();
    loseAnswerTo('question/ASSIGNED');
    return submitAnswerFetcher('ASSIGNED', question, {answer: 'Yes, for two years. '});
  },

  async 'bookmark a question'(loseAnswerTo) {
    const question = await openQuestion();
    loseAnswerTo('/true');
    return flagQuestionFetcher(question, true);
  },
});

test('on a slow line an answer without a reply is looked for everywhere at once', async () => {
  const marketplace = await openMarketplace('demo');
  const question = await openQuestion();
  marketplace.next({path: 'question/ASSIGNED', status: 502});
  for (const status of ['IN_REVIEW', 'APPROVED']) {
    marketplace.next({path: `question/${status}`, times: 2, delay: 4_000});
  }
  const told = jest.fn();
  void submitAnswerFetcher('ASSIGNED', question, {answer: 'Yes'}).then(told);
  await jest.advanceTimersByTimeAsync(4_500);
  expect(told).toHaveBeenCalledWith({error: expect.objectContaining({httpStatus: 502})});
});
