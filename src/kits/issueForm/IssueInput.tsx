import {StyleSheet} from 'react-native';
import {Field, TextArea} from '@/ui/inputs';
import {Select} from '@/ui/select';
import {Text, TextType} from '@/ui/text';
import {type IssueFormField} from './issueFields';
import {type IssueForm} from './useIssueForm';

/** Support takes no longer texts. */
const longestText = 4000;

interface IssueInputProps {
  form: IssueForm;
  field: IssueFormField;
  /** Beside what the field itself says: whether it can be answered yet. */
  disabled?: boolean;
  /** What a choice reads until it is made. */
  placeholder?: string;
  /** What else happens when the seller has changed it. */
  onChanged?: () => void;
}

/** The answer to a field that asks for a text or a choice, and what is wrong with it. */
export function IssueInput({form, field, disabled, placeholder, onChanged}: IssueInputProps) {
  const {name, displayName, type, optionValues, maxLength, isEditable} = field;
  const value = form.values[name];
  const text = typeof value === 'string' ? value : '';
  const isFixed = disabled || isEditable === false;
  const limit = maxLength || longestText;
  const change = (changed?: string) => {
    form.change(name, changed);
    onChanged?.();
  };
  return (
    <Field error={form.errorOf(field)} style={styles.field}>
      {type === 'SINGLE_SELECT_DROP_DOWN' ? (
        <Select
          title={displayName ?? ''}
          selectionType="SINGLE"
          options={(optionValues ?? []).map(asOption)}
          value={text ? asOption(text) : undefined}
          disabled={isFixed}
          placeholder={placeholder}
          onChange={chosen => change(chosen?.id)}
        />
      ) : (
        <>
          <TextArea
            accessibilityLabel={displayName ?? ''}
            placeholder="Type something"
            value={text}
            maxLength={limit}
            editable={!isFixed}
            multiline={type === 'MULTI_TEXT'}
            submitBehavior="blurAndSubmit"
            style={type === 'MULTI_TEXT' && styles.lines}
            onChangeText={change}
          />
          <Text type={TextType.CAPTION} style={styles.counter}>
            {`${text.length}/${limit}`}
          </Text>
        </>
      )}
    </Field>
  );
}

const asOption = (id: string) => ({id, label: id});

const styles = StyleSheet.create({
  field: {marginVertical: 0},
  lines: {minHeight: 72},
  counter: {alignSelf: 'flex-end', marginTop: 4},
});
