import {StyleSheet, View} from 'react-native';
import {type AttributeValue} from '@/ui/forms';
import {FileViewer} from '@/ui/files';
import {Field} from '@/ui/inputs';
import {LinkText, Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {DateInput} from './DateInput';
import {EntityInput} from './EntityInput';
import {FixedValues} from './FixedValues';
import {type FieldIcon, type FieldInput} from './FieldInput';
import {OptionsInput, ToggleInput} from './OptionsInput';
import {isGroup} from './problems';
import {messagesOf, type SchemaField} from './schema';
import {TextInput} from './TextInput';

/** What each type of field is answered with. */
const inputs: Record<string, FieldInput> = {
  OPTIONS: OptionsInput,
  TOGGLE: ToggleInput,
  TEXTFIELD: TextInput,
  DATE_FIELD: DateInput,
  HIDDEN: () => null,
};

/** What a form adds to its fields. */
export interface FieldExtras {
  /** Inputs of the form's own, by the fields' types. */
  inputs?: Record<string, FieldInput>;
  /** Icons in text fields, by the fields' keys. */
  icons?: Record<string, FieldIcon>;
  /** Links under fields, by the fields' keys. */
  links?: Record<string, {title: string; onPress(field: SchemaField): void}>;
  /** Hears what the seller does with reference documents. */
  fileTracker?: {action(name: string): void};
  /** Puts a star beside the titles of mandatory fields. */
  marksMandatory?: boolean;
  /** Fields that can't be changed are plain text, not inputs that take nothing. */
  showsFixedAsText?: boolean;
}

interface ServerFieldProps extends FieldExtras {
  field: SchemaField;
  values?: AttributeValue[] | null;
  /** What is wrong with it, a line each; what the schema says when not given. */
  error?: string;
  /** Of a group: a check has found something wrong in it. */
  isWrong?: boolean;
  onChange(values: AttributeValue[] | null): void;
}

/** One field of a form that the server describes. */
export function ServerField({
  field,
  values,
  error = messagesOf(field.errors),
  isWrong = false,
  onChange,
  inputs: ownInputs,
  icons,
  links,
  fileTracker,
  marksMandatory,
  showsFixedAsText = false,
}: ServerFieldProps) {
  const {key, type, title, description} = field;
  if (!type || field.is_hidden) {
    return null;
  }
  if (type === 'LABEL') {
    return <SectionLabel title={title ?? ''} />;
  }
  const isFixed = field.is_editable === false;
  const isText = isFixed && showsFixedAsText && !isGroup(field);
  const Input = isText ? FixedValues : (ownInputs?.[type] ?? inputs[type]);
  const link = isText ? undefined : links?.[key];
  const input = {
    field,
    values: isFixed ? field.default_value : values,
    disabled: isFixed,
    icon: icons?.[key],
    onChange,
  };
  return (
    <Field label={title ?? ''} required={marksMandatory && !!field.is_mandatory} error={error}>
      {field.reference_documents?.map(({link: url, title: name}) => (
        <FileViewer
          key={url}
          title={name}
          file={{url, title: name}}
          targetEv={fileTracker}
          style={styles.document}
        />
      ))}
      {isGroup(field) ? (
        <EntityInput
          {...input}
          isWrong={isWrong}
          renderPart={part => <ServerField {...part} marksMandatory={marksMandatory} />}
        />
      ) : Input ? (
        <Input {...input} />
      ) : (
        <Text>Unknown field types</Text>
      )}
      {description ? (
        <Text type={TextType.CAPTION} style={styles.description}>
          {description}
        </Text>
      ) : null}
      {link ? (
        <LinkText style={styles.link} onPress={() => link.onPress(field)}>
          {link.title}
        </LinkText>
      ) : null}
    </Field>
  );
}

/** The heading of the fields that follow. */
export const SectionLabel = ({title}: {title: string}) => (
  <View style={styles.section}>
    <Text role="heading" type={TextType.SUBTITLE}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  document: {marginBottom: 8},
  description: {marginTop: 4},
  link: {marginTop: 8, textDecorationLine: 'none'},
  section: {
    marginTop: 16,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
  },
});
