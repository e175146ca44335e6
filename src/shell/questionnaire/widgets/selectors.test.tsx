/*
 * Runs the option widgets through rows of presses and typed texts and checks the last answer that
 * they report. The option type of a row picks the widget from answerWidgets; the rest are the
 * steps, the expected answer and whether it is complete. The widget starts from an empty answer
 * and is never handed a new one, so the rows also rely on it keeping its own choice between the
 * steps.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {answerWidgets} from '.';

/**
 * The last one is what a text explains, or the radio below the checkboxes, depending on the option
 * type.
 */
const options = ['a', 'b', 'other'].map(id => ({id, statement: id}));

/** A step is an option to press, or "=" and what is typed. */
test.each([
  ['OPTIONSWITHTEXT', ['other'], {optionIds: ['other']}, false],
  ['OPTIONSWITHTEXT', ['other', '=x'], {optionIds: ['other'], text: 'x'}, true],
  ['OPTIONSWITHTEXT', ['other', '=x', 'a'], {optionIds: ['a']}, true],
  ['OPTIONS', ['other'], {optionIds: ['other']}, true],

  ['CHECKBOXWITHTEXT', ['b', 'a'], {optionIds: ['a', 'b']}, true],
  ['CHECKBOXWITHTEXT', ['a', 'other'], {optionIds: ['a', 'other']}, false],
  ['CHECKBOXWITHTEXT', ['a', 'other', '=x'], {optionIds: ['a', 'other'], text: 'x'}, true],
  ['CHECKBOXWITHTEXT', ['a', 'other', '=x', 'other'], {optionIds: ['a']}, true],
  ['CHECKBOX', ['other', 'other'], {optionIds: []}, false],

  // What is typed before a tick goes with it.
  ['CHECKBOXWITHTEXTORRADIO', ['=x'], {optionIds: [], text: 'x'}, false],
  ['CHECKBOXWITHTEXTORRADIO', ['=x', 'a', 'b'], {optionIds: ['a', 'b'], text: 'x'}, true],
  ['CHECKBOXWITHTEXTORRADIO', ['a', '=x', 'other'], {optionIds: ['other']}, true],
  ['CHECKBOXWITHTEXTORRADIO', ['other', 'a'], {optionIds: ['a']}, true],
  ['CHECKBOXWITHTEXTORRADIO', ['other', '=x'], {optionIds: [], text: 'x'}, false],
  ['CHECKBOXWITHTEXTORRADIO', ['a', '=x', '='], {optionIds: ['a']}, true],
])('%s: %j answers %j', (optionType, steps, answer, isComplete) => {
  const onAnswer = jest.fn();
  const question = {id: '1', statement: 'Why?', answerType: null, optionType, options};
  const Widget = answerWidgets[optionType]!;
  render(<Widget question={question} answer={{}} onAnswer={onAnswer} />);
  for (const step of steps) {
    if (step.startsWith('=')) {
      // A bare "=" slices to an empty text, which clears the box.
      fireEvent.changeText(screen.getByLabelText(/Please specify/), step.slice(1));
    } else {
      fireEvent.press(screen.getByText(step));
    }
  }
  // Only the last call counts; the steps before it may have reported incomplete answers.
  expect(onAnswer).toHaveBeenLastCalledWith(answer, isComplete);
});
