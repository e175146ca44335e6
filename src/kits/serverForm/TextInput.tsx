import {StyleSheet, View} from 'react-native';
import {Button} from '@/ui/buttons';
import {type AttributeValue, getKeyBoardTypeFromDataType} from '@/ui/forms';
import {ImageIcon} from '@/ui/icons';
import {Input} from '@/ui/inputs';
import {Flex, Row, SecondTap} from '@/ui/layout';
import {Select} from '@/ui/select';
import {LinkText, Text} from '@/ui/text';
import {type FieldInputProps} from './FieldInput';
import {removeAt, replaceAt} from './lists';
import {textOf} from './schema';

interface SingleTextProps extends Omit<FieldInputProps, 'values' | 'onChange'> {
  item?: AttributeValue;
  onChange(item: AttributeValue): void;
}

/** One text with its unit. A value keeps the unit that it came with. */
function SingleText({field, item, disabled, icon, onChange}: SingleTextProps) {
  const units = field.qualifier_values ?? [];
  const unit = item?.qualifier || units[0];
  const report = (change: AttributeValue) =>
    onChange({...item, ...(unit && {qualifier: unit}), ...change});
  return (
    <Row>
      <Flex>
        <Input
          value={textOf(item)}
          keyboardType={getKeyBoardTypeFromDataType(field.data_type)}
          disabled={disabled}
          onChangeText={value => report({value})}
          RightIcon={
            <Row style={styles.right}>
              {unit && units.length < 2 ? <Text>{unit}</Text> : null}
              {icon ? (
                <ImageIcon
                  source={{uri: icon.image}}
                  aria-label={icon.label}
                  onPress={() => icon.onPress(field)}
                />
              ) : null}
            </Row>
          }
        />
      </Flex>
      {units.length > 1 ? (
        <Select
          title={`Select '${field.title}' Unit`}
          selectionType="SINGLE"
          options={units.map(id => ({id, label: id}))}
          value={unit ? {id: unit, label: unit} : undefined}
          disabled={disabled}
          style={styles.unit}
          onChange={chosen => chosen && report({value: textOf(item), qualifier: chosen.id})}
        />
      ) : null}
    </Row>
  );
}

/** A typed value; where the server takes several, a line for each. */
export function TextInput({values, onChange, ...rest}: FieldInputProps) {
  const {field, disabled} = rest;
  const items = values?.length ? values : [{value: ''}];
  const shown = field.is_repeatable || disabled ? items : items.slice(0, 1);
  const hasEmptyLine = shown.some(item => !textOf(item));
  return (
    <View style={styles.lines}>
      {shown.map((item, position) => (
        <View key={position}>
          <SingleText
            {...rest}
            item={item}
            onChange={changed => onChange(replaceAt(shown, position, changed))}
          />
          {shown.length > 1 && !disabled ? (
            <LinkText
              aria-label={`Remove ${field.title} ${position + 1}`}
              style={styles.remove}
              onPress={() => onChange(removeAt(shown, position))}>
              Remove
            </LinkText>
          ) : null}
        </View>
      ))}
      {field.is_repeatable && !disabled ? (
        <Button
          size="sm"
          variant="outline"
          disabled={hasEmptyLine}
          onPress={() => onChange([...shown, {value: ''}])}>
          {`Add another ${field.title ?? ''}`}
        </Button>
      ) : null}
      {shown.length > 1 && <SecondTap of={shown.length} />}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: {gap: 8},
  right: {gap: 8, marginLeft: 8},
  unit: {minWidth: 90},
  remove: {alignSelf: 'flex-end', marginTop: 4},
});
