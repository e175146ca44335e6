import {fireEvent, screen} from '@testing-library/react-native';
import {renderFeature} from '@test/renderFeature';
import {ATTACHMENT_UPLOAD_STATUS} from '@/kits/attachments';
import {type IssueFormField, IssueInput, type IssueValue, useIssueForm} from '.';
import {problemOf} from './issueFields';

const text = {name: 'subject', displayName: 'Subject', type: 'SINGLE_TEXT', visible: true};
const files = {name: 'proof', type: 'DOCUMENT_UPLOAD', visible: true};

const sent = (status: keyof typeof ATTACHMENT_UPLOAD_STATUS) => ({
  id: 1,
  file: {uri: 'file:///a', name: 'a.png', type: 'image/png', size: 1, field: 'proof'},
  status: ATTACHMENT_UPLOAD_STATUS[status],
});

type Case = [what: string, IssueFormField, IssueValue | undefined, string | undefined];

const cases: Case[] = [
  ['a required text', {...text, required: true}, '', 'Subject is required'],
  ['an optional text', {...text, regex: '^\\d+$'}, '', undefined],
  ['a text of another form', {...text, regex: '^\\d+$'}, '12a', 'Incorrect format.'],
  ['a pattern that can not be read', {...text, regex: '(?P<a>)'}, 'a', undefined],
  ['too long a text', {...text, maxLength: 2}, 'abc', 'Please enter less than 2 characters.'],
  ['too few files', {...files, minItems: 2}, [sent('SUCCESS')], 'Please upload atleast 2 file(s)'],
  [
    'a file that did not arrive',
    files,
    [sent('FAILED')],
    'Something went wrong while uploading attachment',
  ],
  [
    'no file where one is asked for',
    {...files, required: true},
    undefined,
    'The attachment is required to submit request',
  ],
  [
    'a field that the app asks elsewhere',
    {...text, name: 'REQUEST_CALLBACK', required: true},
    '',
    undefined,
  ],
  ['a field that can not be changed', {...text, required: true, isEditable: false}, '', undefined],
  [
    'a field that nothing is asked of',
    {...text, visible: undefined, required: true},
    '',
    undefined,
  ],
];

test.each(cases)('what is wrong with %s', (_what, field, value, problem) => {
  expect(problemOf(field, value)).toBe(problem);
});

test('a change shows all that is still missing', () => {
  const fields = [
    {...text, required: true},
    {...text, name: 'content', displayName: 'Details', type: 'MULTI_TEXT', required: true},
  ];
  renderFeature('Support', function Ticket() {
    const form = useIssueForm(fields, {
      name: 'ticket',
      firstValues: {subject: 'Late pickup'},
      upload: jest.fn(),
    });
    return fields.map(field => <IssueInput key={field.name} form={form} field={field} />);
  });
  expect(screen.queryByText('Details is required')).not.toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('Subject'), 'No pickup');
  screen.getByText('Details is required');
  fireEvent.changeText(screen.getByLabelText('Details'), 'Since Monday');
  expect(screen.queryByText('Details is required')).not.toBeOnTheScreen();
});
