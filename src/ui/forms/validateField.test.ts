/*
 * Runs a table of fields and values through validateField and compares the messages that come
 * back, in their order. The raw values are wrapped as objects on the way in, while a missing list
 * stays undefined. On the way out, the undefined that means no problem is read as an empty list,
 * so [] at the end of a row means valid.
 */
import {validateField} from './validateField';

/**
 * These three texts repeat those of the code by hand, so a changed wording there fails here.
 */
const mandatory = 'This field is mandatory';
const wholeOnly = 'Please enter a valid number. Decimals not allowed';
const positiveOnly = 'Please enter between 1 to any positive number.';

const whole = {type: 'TEXTFIELD', data_type: 'INT'};
const decimal = {type: 'TEXTFIELD', data_type: 'DECIMAL'};
const text = {type: 'TEXTFIELD', data_type: 'STRING', is_mandatory: true};
/**
 * A BUTTON skips the check for blanks, so a list holding only undefined passes, while an empty
 * list would still be refused.
 */
const document = {type: 'BUTTON', action: 'DOC_UPLOAD', is_mandatory: true};
const date = {type: 'DATE_FIELD', is_mandatory: true};

/**
 * The field's type is taken from the second parameter of validateField, so the rows follow its
 * signature.
 */
type Case = [
  what: string,
  Parameters<typeof validateField>[1],
  values: (string | undefined)[] | undefined,
  messages: string[],
];

/**
 * Bounds are inclusive: with a maximum of 100, the values 150 and 100 give one message, for 150. A
 * bound that is not set appears in the text as -Infinity or Infinity.
 */
const cases: Case[] = [
  ['a mandatory field without values', text, undefined, [mandatory]],
  ['a mandatory choice with nothing ticked', {...text, type: 'OPTIONS'}, [], [mandatory]],
  ['a mandatory text of blanks', text, ['  '], [mandatory]],
  ['each empty one of several values', text, ['a', ''], [mandatory]],
  ['a mandatory date without values', date, [], [mandatory]],
  ['a chosen date', date, ['05-03-2024'], []],
  ['a document that the server holds', document, ['invoice.pdf'], []],
  ['a document whose upload was answered without a value', document, [undefined], []],
  ['an optional field without values', whole, undefined, []],
  ['an emptied optional number', whole, [''], []],
  ['an emptied optional decimal', decimal, [''], []],
  ['a fraction in a whole number', whole, ['12.5'], [wholeOnly]],
  ['a fraction in a mandatory whole number', {...whole, is_mandatory: true}, ['12.5'], [wholeOnly]],
  ['letters in a decimal', decimal, ['abc'], [positiveOnly]],
  ['two points in a decimal', decimal, ['1.2.3'], [positiveOnly]],
  ['a negative decimal', decimal, ['-5'], [positiveOnly]],
  [
    'a value above its maximum',
    {...whole, max_value: 100},
    ['150', '100'],
    ['Please enter between -Infinity and 100.'],
  ],
  [
    'a fraction above its maximum',
    {...decimal, min_value: '1', max_value: '100'},
    ['100.5'],
    ['Please enter between 1 and 100.'],
  ],
  ['a value below 0', {...whole, min_value: 0}, ['-5'], ['Please enter between 0 and Infinity.']],
  ['a maximum of 0, which is none', {...whole, max_value: 0}, ['7'], []],
  ['1e3 within its bounds', {...whole, max_value: 1000}, ['1e3'], []],
  ['an option whose id is no number', {...whole, type: 'OPTIONS'}, ['XL'], []],
];

test.each(cases)('%s', (_what, field, values, messages) => {
  const problems = validateField(
    values?.map(value => ({value})),
    field,
  );
  expect(problems?.map(({message}) => message) ?? []).toEqual(messages);
});
