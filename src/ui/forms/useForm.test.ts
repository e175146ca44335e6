/*
 * Drives the form hook without a screen and checks three things: writes in one handler add up, a
 * changed field is judged by the latest rules, and submitting judges all the data. Changes go
 * through the actions, the second item of the result. They run inside act, so that the next read
 * of result.current sees the redrawn state.
 */
import {act, renderHook} from '@testing-library/react-native';
import {useForm} from './useForm';

interface Budget {
  kind: string;
  amount: number;
  name: string;
}

/**
 * The default makes a missing amount count as 0, so an untouched form fails this rule too.
 */
const tooLow = ({amount = 0}: Partial<Budget>) => (amount < 10 ? 'At least 10' : null);

test('several fields set in one handler all stick, and a dependent field follows', () => {
  const {result} = renderHook(() =>
    useForm<Budget>({
      sideEffects: {
        kind: ({kind}, actions) => {
          actions.setFieldValue('amount', kind === 'daily' ? 50 : 500);
          actions.disableField('amount');
        },
      },
    }),
  );
  act(() => {
    const [, actions] = result.current;
    actions.setFieldValue('name', 'Diwali');
    // This write sets off the side effect, so amount becomes 50 and is disabled though the handler
    // never names it.
    actions.setFieldValue('kind', 'daily');
  });
  const [form] = result.current;
  expect(form.formData).toEqual({name: 'Diwali', kind: 'daily', amount: 50});
  expect(form.getFieldMeta('amount')).toEqual({hidden: false, disabled: true});
  expect(form.getFieldMeta('name')).toEqual({hidden: false, disabled: false});
});

test('a changed field is judged by the rules of the latest render', () => {
  const {result, rerender} = renderHook(
    ({limit}: {limit: number}) =>
      useForm<Budget>({
        validations: {amount: ({amount = 0}) => (amount > limit ? `At most ${limit}` : null)},
      }),
    {initialProps: {limit: 100}},
  );
  act(() => result.current[1].setFieldValue('amount', 150));
  expect(result.current[0].getFieldError('amount')).toBe('At most 100');
  rerender({limit: 200});
  // 160 is over the first limit of 100 but under 200, so the null below proves that the new rule
  // ran.
  act(() => result.current[1].setFieldValue('amount', 160));
  expect(result.current[0].getFieldError('amount')).toBeNull();
});

test('submitting shows every error, and passes once the data is right', () => {
  const {result} = renderHook(() =>
    useForm<Budget>({
      validations: {amount: tooLow, name: ({name}) => (name ? null : 'Name it')},
    }),
  );
  const submit = () => {
    let valid = false;
    act(() => {
      // The call also puts the errors on show, hence the act; the answer leaves through the outer
      // variable.
      valid = result.current[0].isValidForm();
    });
    return valid;
  };

  expect(submit()).toBe(false);
  expect(result.current[0].formError).toEqual({amount: 'At least 10', name: 'Name it'});

  act(() => result.current[1].setFormData({amount: 20, name: 'Diwali'}));
  expect(submit()).toBe(true);

  // What the server refused stays until the seller changes that field.
  act(() => result.current[1].setFieldError('name', 'This name is taken'));
  expect(submit()).toBe(false);
  act(() => result.current[1].setFieldValue('name', 'Holi'));
  expect(submit()).toBe(true);
});
