/*
 * Runs a small campaign form through its whole course: typing, validation, a wait behind the
 * loader and a closing message. The form state lives in useForm, and the inputs read and write it
 * through textBox. Both the button and the keyboard's submit key end in send, which goes on only
 * when the form is valid.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {Button} from '../../buttons/Button';
import {BackdropLoader} from '../../overlays/BackdropLoader';
import {FormKit} from '../../forms/FormKit';
import {useForm} from '../../forms/useForm';
import {Text} from '../../text/Text';
import {Sample} from '../Sample';

interface Campaign {
  name: string;
  /**
   * Text, as typed; the rule below turns it into a number.
   */
  budget: string;
}

/** A form as a screen has it: to fill, to send, to correct. */
export function FormsPanel() {
  const [sent, setSent] = useState('');
  const [sending, setSending] = useState(false);
  const [form, {setFieldValue}] = useForm<Campaign>({
    validations: {
      name: ({name}) => (name ? null : 'Name the campaign'),
      // Number('99') fails and Number('100') passes. A missing value gives NaN and an empty one 0,
      // so both fail too.
      budget: ({budget}) => (Number(budget) >= 100 ? null : 'At least ₹100 a day'),
    },
  });

  const send = () => {
    if (form.isValidForm()) {
      setSending(true);
      // A timer of 1.5 seconds plays the request; nothing leaves the device.
      setTimeout(() => {
        setSending(false);
        setSent(`${form.getFieldValue('name')} is running`);
      }, 1500);
    }
  };
  // The ?? '' keeps the input controlled before a value exists.
  const textBox = (name: keyof Campaign) => ({
    value: form.getFieldValue(name) ?? '',
    onChangeText: (text: string) => setFieldValue(name, text),
    onSubmitEditing: send,
  });

  return (
    <View>
      <Sample title="A campaign">
        <FormKit.Field label="Name" error={form.getFieldError('name') ?? ''}>
          <FormKit.Input {...textBox('name')} />
        </FormKit.Field>
        <FormKit.Field label="Daily budget" error={form.getFieldError('budget') ?? ''}>
          <FormKit.Input {...textBox('budget')} keyboardType="number-pad" />
        </FormKit.Field>
        <Button onPress={send}>Start</Button>
        <Text>{sent}</Text>
      </Sample>
      <BackdropLoader visible={sending} />
    </View>
  );
}
