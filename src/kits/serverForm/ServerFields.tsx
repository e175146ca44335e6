import {Fragment} from 'react';
import {StyleSheet} from 'react-native';
import {DividerComponent} from '@/ui/display';
import {type FieldExtras, ServerField} from './ServerField';
import {type ServerForm} from './useServerForm';

interface ServerFieldsProps extends FieldExtras {
  form: ServerForm;
}

/** The fields of a form that show, one below the other. */
export function ServerFields({form, ...extras}: ServerFieldsProps) {
  const shown = form.fields.filter(({type, is_hidden}) => type && !is_hidden);
  return shown.map((field, position) => {
    const next = shown[position + 1];
    const isParted = next && next.type !== 'LABEL' && field.type !== 'LABEL';
    return (
      <Fragment key={field.key}>
        <ServerField
          {...extras}
          field={field}
          values={form.valuesOf(field)}
          error={form.errorOf(field)}
          onChange={values => form.answer(field, values)}
        />
        {isParted ? <DividerComponent style={styles.divider} /> : null}
      </Fragment>
    );
  });
}

const styles = StyleSheet.create({divider: {marginTop: 0, marginBottom: 4}});
