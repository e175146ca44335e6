import {
  act,
  fireEvent,
  screen,
  waitFor,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';
import {graphQLClient} from '@/runtime/graphql';
import {CustomBackButton, NavbarLayoutWrapper} from '@/ui/page';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {Questionnaires} from '.';

async function openMarket() {
  const marketplace = await openMarketplace('demo');
  await graphQLClient.clearStore();
  return {
    ...marketplace,
    /** The variables of each call of that operation. */
    sent: (operationName: string) =>
      marketplace.calls
        .map(({text}) => JSON.parse(text || '{}'))
        .filter(call => call.operationName === operationName)
        .map(({variables}) => variables),
  };
}

const visitPage = () =>
  renderFeature('SellerPalvaro', () => (
    <Questionnaires>
      <NavbarLayoutWrapper title="Partner Services" BackIcon={CustomBackButton} />
    </Questionnaires>
  ));

async function answer(question: string, option: string, button = 'Next') {
  await screen.findByText(question);
  fireEvent.press(screen.getByText(option));
  fireEvent.press(screen.getByText(button));
}

const expectNoQuestion = async () => {
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByText('Have you worked with a partner?')).not.toBeOnTheScreen();
};

test('an answer leads past the questions that it settles, and the end is the end', async () => {
  const {sent} = await openMarket();
  visitPage();
  await answer('Have you worked with a partner?', 'No');
  await screen.findByText('What do you need help with?');
  expect(sent('submitSkippedQuestionnaire')).toEqual([
    {questionnaireId: '701', questionStatuses: [{questionId: 102, status: 'COMPLETED'}]},
  ]);
  await answer('What do you need help with?', 'Taxes', 'Submit Feedback');
  await screen.findByText('Thank you for your feedback.');
  await waitForElementToBeRemoved(() => screen.queryByText('Thank you for your feedback.'));

  screen.unmount();
  visitPage();
  await expectNoQuestion();
  expect(sent('submitQuestionnaire')).toHaveLength(2);
});

test('an answer whose rule leads to no question of the survey is sent once', async () => {
  const {next, sent} = await openMarket();
  const appFeedbackList = [{page: 'SellerPalvaro', featureName: '', discoveryId: '42'}];
  const getFeedbackConfig = {questionOrderMap: {101: 999}, appFeedbackList, webFeedbackList: []};
  next({path: 'FEEDBACK_CONFIG', body: {data: {getFeedbackConfig}}});
  visitPage();
  await answer('Have you worked with a partner?', 'Yes');
  const passes = () => act(() => jest.advanceTimersByTimeAsync(1000));
  await passes();
  fireEvent.press(screen.getByText('Next'));
  await passes();
  expect(sent('submitQuestionnaire')).toHaveLength(1);
});

test('a questionnaire that was closed is not opened again', async () => {
  const {sent} = await openMarket();
  visitPage();
  await screen.findByText('Have you worked with a partner?');
  fireEvent.press(screen.getAllByLabelText('Close')[0]);
  await waitFor(() => expect(sent('UPDATE_CLOSED_QUESTIONNAIRE')).toEqual([{discoveryId: '42'}]));

  screen.unmount();
  visitPage();
  await expectNoQuestion();
});

test('a survey that cannot be drawn leaves its page as it is', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const {next} = await openMarket();
  const mapping = {id: '1', sequence: 1, optional: null, question: null};
  const survey = {
    id: '7',
    description: null,
    visible: true,
    enable: true,
    questionMappings: [mapping],
  };
  next({path: 'GetSurvey', body: {data: {surveyByDiscoveryID: survey}}});
  visitPage();
  await expectNoQuestion();
  screen.getByText('Partner Services');
  jest.mocked(console.error).mockRestore();
});

test('a refused answer can be sent again, with one call however often it is pressed', async () => {
  const {next, sent} = await openMarket();
  visitPage();
  next({path: 'submitQuestionnaire', status: 500, delay: 20});
  await answer('Have you worked with a partner?', 'Yes');
  fireEvent.press(screen.getByRole('button', {busy: true}));
  await waitFor(() => expect(screen.getByRole('button', {name: 'Next'})).toBeEnabled());
  expect(sent('submitQuestionnaire')).toHaveLength(1);

  fireEvent.press(screen.getByText('Next'));
  await screen.findByText('How was the partner?');
  expect(screen.getByRole('button', {name: 'Next'})).toBeDisabled();
});
