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
