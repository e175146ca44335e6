import {type ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import {Button} from '@/ui/buttons';
import {type AttributeRow, type AttributeValue} from '@/ui/forms';
import {Text} from '@/ui/text';
import {answerOf, isComplete, rowsOf} from './entityRows';
import {removeAt, replaceAt} from './lists';
import {type FieldInputProps} from './FieldInput';
import {type SchemaField} from './schema';

interface EntityInputProps extends FieldInputProps {
  /** Draws one field of a row. */
  Part: ComponentType<{
    field: SchemaField;
    values: AttributeValue[];
    onChange: FieldInputProps['onChange'];
  }>;
}

/** A group of fields that can be filled in several times, such as the packages of a product. */
export function EntityInput({field, values, disabled, onChange, Part}: EntityInputProps) {
  const {title, is_repeatable, entity_definition} = field;
  const definition = entity_definition ?? [];
  const fields = definition
    .filter(({key}) => key !== 'id')
    .sort((a, b) => (a.widget_order ?? 0) - (b.widget_order ?? 0));
  const rows = rowsOf(field, values);
  const report = (changed: AttributeRow[]) => onChange(answerOf(changed));
  return (
    <View style={styles.rows}>
      {rows.map((row, position) => (
        <View key={position}>
          {position > 0 ? <Text role="heading">{`${title} ${position + 1}`}</Text> : null}
          {fields.map(part => {
            const own = row[part.key] ? [row[part.key]] : [];
            return (
              <Part
                key={part.key}
                // What can't be changed shows the default, which holds those of all rows.
                field={{...part, default_value: own, ...(disabled && {is_editable: false})}}
                values={own}
                onChange={changed =>
                  report(
                    replaceAt(rows, position, {...row, [part.key]: changed?.[0] ?? {value: ''}}),
                  )
                }
              />
            );
          })}
          {position > 0 && !disabled ? (
            <Button variant="outline" onPress={() => report(removeAt(rows, position))}>
              {`Remove ${title} ${position + 1}`}
            </Button>
          ) : null}
        </View>
      ))}
      {is_repeatable && !disabled ? (
        <Button
          disabled={!isComplete(definition, rows.at(-1))}
          onPress={() => report([...rows, {}])}>
          {`Add Another ${title}`}
        </Button>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({rows: {gap: 12}});
