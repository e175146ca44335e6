import {type ReactElement, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Button} from '@/ui/buttons';
import {type AttributeRow, type AttributeValue, validateField} from '@/ui/forms';
import {SecondTap} from '@/ui/layout';
import {Text} from '@/ui/text';
import {answerOf, isComplete, rowsOf} from './entityRows';
import {removeAt, replaceAt} from './lists';
import {type FieldInputProps} from './FieldInput';
import {partsOf} from './problems';
import {messagesOf, type SchemaField, textOf} from './schema';

interface PartProps {
  field: SchemaField;
  values: AttributeValue[];
  /** What is wrong with it; what the schema says when not given. */
  error?: string;
  onChange: FieldInputProps['onChange'];
}

interface EntityInputProps extends FieldInputProps {
  /** A check has found something wrong in it: each field says what. */
  isWrong: boolean;
  /** Draws one field of a row. */
  renderPart: (part: PartProps) => ReactElement;
}

/** A group of fields that can be filled in several times, such as the packages of a product. */
export function EntityInput({
  field,
  values,
  disabled,
  isWrong,
  onChange,
  renderPart,
}: EntityInputProps) {
  const {is_repeatable, entity_definition} = field;
  const title = field.title ?? '';
  const rows = rowsOf(field, values);
  const report = (changed: AttributeRow[]) => onChange(answerOf(changed));
  return (
    <View style={styles.rows}>
      {rows.map((row, position) => (
        <View key={position}>
          {position > 0 ? <Text role="heading">{`${title} ${position + 1}`}</Text> : null}
          {partsOf(field).map(part => {
            const own = row[part.key] ? [row[part.key]] : [];
            return (
              <Part
                key={part.key}
                // What can't be changed shows the default, which holds those of all rows.
                field={{...part, default_value: own, ...(disabled && {is_editable: false})}}
                values={own}
                isWrong={isWrong}
                render={renderPart}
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
          disabled={!isComplete(entity_definition ?? [], rows.at(-1))}
          onPress={() => report([...rows, {}])}>
          {`Add Another ${title}`}
        </Button>
      ) : null}
      {rows.length > 1 && <SecondTap of={rows.length} />}
    </View>
  );
}

interface OwnPartProps extends PartProps {
  isWrong: boolean;
  render: EntityInputProps['renderPart'];
}

/** Says what is wrong after a check, or at once when the seller has emptied it. */
function Part({isWrong, render, ...part}: OwnPartProps) {
  const [isEmptied, setEmptied] = useState(false);
  const {field, values, onChange} = part;
  const problems = isWrong || isEmptied ? validateField(values, field) : undefined;
  return render({
    ...part,
    error: problems && messagesOf(problems),
    onChange(changed) {
      setEmptied(!textOf(changed?.[0]));
      onChange(changed);
    },
  });
}

const styles = StyleSheet.create({rows: {gap: 12}});
