import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import {updateDCSConfig} from '@/runtime/remote';

const options = (...statements: string[]) =>
  statements.map((statement, index) => ({id: index + 1, statement}));

const question = (id: number, answerType: string, optionType: string, answers: object[] = []) => ({
  sequence: -id,
  question: {id, statement: `Question ${id}`, answerType, optionType, options: answers},
});

test('an answer is sent once, as soon as nothing that can be answered is missing', async () => {
  const marketplace = await openMarketplace('drawer');
  await updateDCSConfig();
  const questionMappings = [
    question(1, 'MULTIPLE', 'CHECKBOX'),
    question(2, 'TEXT', 'TEXT'),
    question(3, 'SINGLE', 'BUTTON', options('yes')),
    question(4, 'SINGLE', 'STAR', options('No', '2', '3', '4', 'Yes')),
  ];
  marketplace.next({path: '/questionnaire/Q1', body: {questionMappings}});
  const props = {questionnaireId: 'Q1', surveyId: 'S1', issueId: 'IN1'};
  await openRoute('Support', {screen: 'SupportTicketFeedback', params: {props}});

  fireEvent.press(await screen.findByLabelText('5 stars'));
  screen.getByText('Excellent');
  fireEvent.press(screen.getByLabelText('No')); // no such answer: it leaves no mark
  expect(screen.getByLabelText('No')).not.toBeChecked();
  fireEvent.press(screen.getByLabelText('Yes'));
  const submit = screen.getByRole('button', {name: 'Submit'});
  expect(submit).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Question 2'), 'Fine');

  const answer = moment();
  marketplace.next({path: '/feedback/answer', after: answer.comes, body: {}});
  fireEvent.press(submit);
  fireEvent.press(submit);
  answer.come();
  await waitFor(() => expect(screen.getByRole('button', {name: 'Submit'})).toBeDisabled());
  const sent = marketplace.calls.filter(({path}) => path.endsWith('/answer'));
  expect(sent.map(({text}) => JSON.parse(text))).toEqual([
    {
      entityId: 'S1',
      qnVersion: 'Q1',
      answerMappings: [
        {questionId: 4, optionIds: ['5']},
        {questionId: 3, optionIds: ['1']},
        {questionId: 2, text: 'Fine'},
        {questionId: 1},
      ],
    },
  ]);
});

test('what got lost on its way is neither thanked for nor sent again by itself, but stays to be sent', async () => {
  const marketplace = await openMarketplace('drawer');
  await updateDCSConfig();
  const questionMappings = [question(2, 'TEXT', 'TEXT')];
  marketplace.next({path: '/questionnaire/Q1', body: {questionMappings}, times: 2});
  const props = {questionnaireId: 'Q1', surveyId: 'SVIN25120435', issueId: 'IN25120435'};
  const open = () => openRoute('Support', {screen: 'SupportTicketFeedback', params: {props}});
  await open();
  marketplace.next({path: '/feedback/answer', lose: 'call'});
  const message = jest.spyOn(Alert, 'alert');
  fireEvent.changeText(await screen.findByLabelText('Question 2'), 'Nobody called');
  screen.unmount();
  await open();
  expect((await screen.findByLabelText('Question 2')).props.value).toBe('Nobody called');
  fireEvent.press(screen.getByText('Submit'));
  await waitFor(() => expect(message.mock.lastCall?.[0]).toBe('Oops!'));
  const sent = () => marketplace.calls.filter(({path}) => path.endsWith('/answer'));
  expect(sent()).toHaveLength(1);

  act(() => message.mock.lastCall?.[2]?.[0]?.onPress?.());
  const submit = screen.getByRole('button', {name: 'Submit'});
  await waitFor(() => expect(submit).toBeEnabled());
  fireEvent.press(submit);
  await waitFor(() => expect(message.mock.lastCall?.[0]).toBe('Thank you!!'));
  expect(sent()[1]?.text).toContain('Nobody called');
});
