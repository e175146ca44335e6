import {Fragment, type ReactElement} from 'react';
import {StyleSheet} from 'react-native';
import {DividerComponent} from '@/ui/display';
import {Revealed} from '@/ui/layout';
import {type FieldExtras, ServerField} from './ServerField';
import {type SchemaField} from './schema';
import {type ServerForm} from './useServerForm';

interface ServerFieldsProps extends FieldExtras {
  form: ServerForm;
  /** Those of the form's fields that stand here; without it all. */
  fields?: SchemaField[];
  /** Puts something around a field. */
  frame?: (field: SchemaField, content: ReactElement) => ReactElement;
}

/** The fields of a form that show, one below the other. The first that is found wrong comes into view. */
export function ServerFields({
  form,
  fields = form.fields,
  frame = (_, content) => content,
  ...extras
}: ServerFieldsProps) {
  const {verdict} = form;
  // Words about the whole form stand above it, and are to be read first.
  const firstWrong = verdict.texts.length > 0 ? undefined : verdict.keys[0];
  const shown = fields.filter(({type, is_hidden}) => type && !is_hidden);
  return shown.map((field, position) => {
    const next = shown[position + 1];
    const isParted = next && next.type !== 'LABEL' && field.type !== 'LABEL';
    return (
      <Fragment key={field.key || position}>
        <Revealed on={firstWrong === field.key ? verdict : undefined}>
          {frame(
            field,
            <ServerField
              {...extras}
              field={field}
              values={form.valuesOf(field)}
              error={form.errorOf(field)}
              isWrong={verdict.keys.includes(field.key)}
              onChange={values => form.answer(field, values)}
            />,
          )}
        </Revealed>
        {isParted ? <DividerComponent style={styles.divider} /> : null}
      </Fragment>
    );
  });
}

const styles = StyleSheet.create({divider: {marginTop: 0, marginBottom: 4}});
