import {act, fireEvent, renderHook, screen} from '@testing-library/react-native';
import {press} from '@test/press';
import {renderFeature} from '@test/renderFeature';
import {type AttributeValue} from '@/ui/forms';
import {type FieldDependency, listingRules, type SchemaField, ServerFields, useServerForm} from '.';

const rule = (
  dependency_type: FieldDependency['dependency_type'],
  depends_on: string,
  ...dependency_values: string[]
): FieldDependency => ({dependency_type, depends_on, dependency_values});

const seller = {key: 'fulfilment', type: 'OPTIONS', default_value: [{value: 'SELLER'}]};
const isSeller = rule('VISIBILITY', 'fulfilment', 'SELLER');
const isSmart = rule('VISIBILITY', 'fulfilment', 'SMART');
const unknown = rule('VISIBILITY', 'gone', 'SMART');

type Case = [what: string, Partial<SchemaField>, {hidden: boolean; mandatory?: boolean}];

const cases: Case[] = [
  ['all its rules hold', {dependencies: [isSeller, isSeller]}, {hidden: false}],
  ['one of its rules fails', {dependencies: [isSeller, isSmart]}, {hidden: true}],
  ['its rule reads a field that the form lacks', {dependencies: [unknown]}, {hidden: false}],
  [
    'the seller is not meant',
    {dependencies: [isSeller, rule('NOT_APPLICABLE_FOR_SELLER', 'fulfilment', 'SELLER')]},
    {hidden: true},
  ],
  [
    'a value makes it mandatory',
    {dependencies: [rule('MANDATORY', 'fulfilment', 'SELLER')]},
    {hidden: false, mandatory: true},
  ],
  ['nothing depends', {is_visible: false, is_mandatory: true}, {hidden: false, mandatory: true}],
];

const rules = listingRules(({is_visible}) => is_visible !== false);

test.each(cases)('whether a field shows: %s', (_what, field, expected) => {
  const {result} = renderHook(() =>
    useServerForm([seller, {key: 'shipping', type: 'TEXTFIELD', ...field}], rules),
  );
  const [, evaluated] = result.current.fields;
  expect({hidden: !!evaluated.is_hidden, mandatory: !!evaluated.is_mandatory}).toEqual({
    mandatory: false,
    ...expected,
  });
});

/** Shows the fields and hands out the form as it stands. */
function show(...schema: SchemaField[]) {
  const current = {} as {form: ReturnType<typeof useServerForm>};
  function Form() {
    const form = useServerForm(schema, rules);

    current.form = form;
    return <ServerFields form={form} />;
  }
  renderFeature('Listings', Form);
  return current;
}

const answersOf = ({form}: ReturnType<typeof show>) =>
  Object.fromEntries(form.responses().map(({key, data}) => [key, data]));

test('what the seller changed is sent, with its unit, unless a rule has hidden it since', async () => {
  const current = show(
    {...seller, title: 'Ships', allowed_values: {SELLER: 'You', SMART: 'Orvanta'}},
    {
      key: 'weight',
      title: 'Weight',
      type: 'TEXTFIELD',
      qualifier_values: ['G', 'KG'],
      default_value: [{value: '10', qualifier: 'KG'}],
    },
    {key: 'fee', title: 'Fee', type: 'TEXTFIELD', dependencies: [isSeller]},
    {key: 'mrp', title: 'MRP', type: 'TEXTFIELD', default_value: [{value: '5'}]},
  );
  fireEvent.changeText(screen.getByLabelText('Weight'), '12');
  fireEvent.changeText(screen.getByLabelText('Fee'), '40');
  expect(answersOf(current)).toEqual({
    weight: [{value: '12', qualifier: 'KG'}],
    fee: [{value: '40'}],
  });
  fireEvent.press(screen.getByLabelText('Ships, You'));
  const option = await screen.findByText('Orvanta');
  await act(async () => fireEvent.press(option));
  expect(screen.queryByLabelText('Fee')).not.toBeOnTheScreen();
  expect(answersOf(current)).toEqual({
    weight: [{value: '12', qualifier: 'KG'}],
    fulfilment: [{value: 'SMART'}],
  });
});

test('a check names what is wrong under each field that shows, until it is changed', () => {
  const current = show(
    {key: 'mrp', title: 'MRP', type: 'TEXTFIELD', is_mandatory: true},
    {key: 'stock', title: 'Stock', type: 'TEXTFIELD', data_type: 'INT'},
    {key: 'hidden', type: 'TEXTFIELD', is_mandatory: true, is_hidden: true},
  );
  fireEvent.changeText(screen.getByLabelText('Stock'), '1.5');
  act(() => void expect(current.form.check()).toBe(false));
  screen.getByText('Please enter a valid number. Decimals not allowed');
  fireEvent.changeText(screen.getByLabelText('MRP'), '499');
  expect(screen.queryByText('This field is mandatory')).not.toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('Stock'), '2');
  act(() => void expect(current.form.check()).toBe(true));
});

test('packages are added once the last is filled in, and a removed one leaves nothing behind', () => {
  const current = show({
    key: 'packages',
    title: 'Package',
    type: 'ENTITY',
    is_repeatable: true,
    entity_definition: [
      {key: 'id', type: 'TEXTFIELD'},
      {
        key: 'weight',
        title: 'Weight',
        type: 'TEXTFIELD',
        is_mandatory: true,
        default_value: [{value: '1'}, {value: '2'}],
      },
    ],
  });
  const weights = () =>
    (answersOf(current).packages[0].value as Record<string, AttributeValue>[]).map(
      ({weight, id}) => [weight?.value, typeof id.value],
    );
  const weighs = (text: string) =>
    fireEvent.changeText(screen.getAllByLabelText('Weight')[0], text);
  weighs('3');
  expect(current.form.isChanged).toBe(true);
  weighs('1');
  expect(current.form.isChanged).toBe(false);
  fireEvent.press(screen.getByText('Remove Package 2'));
  fireEvent.press(screen.getByText('Add Another Package'));
  expect(weights()).toEqual([
    ['1', 'number'],
    [undefined, 'number'],
  ]);
  fireEvent.press(screen.getByText('Add Another Package'));
  expect(weights()).toHaveLength(2);
  fireEvent.changeText(screen.getAllByLabelText('Weight')[1], '7');
  fireEvent.press(screen.getByText('Add Another Package'));
  expect(weights().map(([weight]) => weight)).toEqual(['1', '7', undefined]);
});

test('packages that are not to be changed each show their own values, and nothing to press', () => {
  const weight = {
    key: 'weight',
    title: 'Weight',
    type: 'TEXTFIELD',
    default_value: [{value: '1'}, {value: '2'}],
  };
  show({
    key: 'packages',
    title: 'Package',
    type: 'ENTITY',
    is_editable: false,
    is_repeatable: true,
    entity_definition: [weight],
  });
  expect(screen.getAllByText(/^\d$/).map(({props}) => props.children as string)).toEqual([
    '1',
    '2',
  ]);
  expect(screen.queryByRole('button')).not.toBeOnTheScreen();
});

test('a yes-or-no question that nobody has answered says so, and takes a "Yes"', async () => {
  const current = show({key: 'battery', title: 'Battery', type: 'TOGGLE', is_mandatory: true});
  act(() => void expect(current.form.check()).toBe(false));
  await press('-- Select --');
  await press('Yes');
  expect(answersOf(current)).toEqual({battery: [{value: 'true'}]});
  act(() => void expect(current.form.check()).toBe(true));
});
