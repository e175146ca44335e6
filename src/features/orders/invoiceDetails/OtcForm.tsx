import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';
import {Button} from '@/ui/buttons';
import {DividerComponent} from '@/ui/display';
import {CloseIcon, createIcon} from '@/ui/icons';
import {Row, SecondTap} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {OTC_FIELDS} from './fields';
import {FormField} from './FormField';
import {isValidOtcRow, type OtcPackage, totalPieces, withFurtherPackage} from './otcPackages';

const AddIcon = createIcon('AddIcon', {
  path: 'M13 7h-2v4H7v2h4v4h2v-4h4v-2h-4zm-1-5a10 10 0 1 0 0 20 10 10 0 0 0 0-20zm0 18a8 8 0 1 1 0-16 8 8 0 0 1 0 16z',
  size: 18,
  fill: ({theme}) => theme.core.primary,
});

interface OtcFormProps {
  packages: OtcPackage[];
  /** How many pieces the buyer ordered. */
  ordered: number;
  /** By the server's names. */
  mandatoryFields: string[];
  onChange: (packages: OtcPackage[]) => void;
}

/** What must be declared of a medicine, package by package. */
export function OtcForm({packages, ordered, mandatoryFields, onChange}: OtcFormProps) {
  const fields = OTC_FIELDS.filter(({matchKey}) => mandatoryFields.includes(matchKey));
  const pieces = totalPieces(packages);
  const isTooMuch = pieces > ordered;
  const isComplete = isValidOtcRow(packages[packages.length - 1], ordered, mandatoryFields);

  const change = (id: number, field: Partial<OtcPackage>) =>
    onChange(packages.map(pack => (pack.id === id ? {...pack, ...field} : pack)));

  return (
    <View>
      {packages.map((pack, index) => (
        <Fragment key={pack.id}>
          {index > 0 && <DividerComponent style={styles.divider} />}
          <Row justify="space-between" style={styles.title}>
            <Text fontWeight="bold">{`Package ${index + 1}`}</Text>
            {index > 0 && (
              <CloseIcon
                size={18}
                color={OvColors.BlackLight}
                hitSlop={12}
                accessibilityLabel={`Remove package ${index + 1}`}
                onPress={() => onChange(packages.filter(({id}) => id !== pack.id))}
              />
            )}
          </Row>
          {fields.map(({key, matchKey: _, ...field}) => (
            <FormField
              key={key}
              {...field}
              value={pack[key]}
              onChange={value => change(pack.id, {[key]: value})}
              errorMsg={
                key === 'quantity' && isTooMuch
                  ? 'The entered quantity is greater than the total quantity.'
                  : undefined
              }
            />
          ))}
        </Fragment>
      ))}
      {pieces < ordered && packages.length < ordered && (
        <Button
          variant="text"
          disabled={!isComplete}
          style={!isComplete && styles.incomplete}
          onPress={() => onChange(withFurtherPackage(packages))}>
          <Row spacing={8}>
            <AddIcon />
            <Text color={OvColors.Blue}>Add Another Package</Text>
          </Row>
        </Button>
      )}
      <SecondTap of={packages.length} />
    </View>
  );
}

const styles = StyleSheet.create({
  divider: {marginVertical: 12},
  title: {marginTop: 8},
  incomplete: {opacity: 0.5},
});
