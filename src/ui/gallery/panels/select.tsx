/*
 * Shows Select in its selection types, and FormSelectDrawer opened from buttons. ChosenSelect
 * keeps the choice in state, so picking a city really changes the field. Both draw on one list of
 * cities, and the samples pick from it by position.
 */
import {type ComponentProps, useState} from 'react';
import {SimpleButton} from '../../buttons/SimpleButton';
import {ask} from '../../overlays/ask';
import {type FORM_ACTION, FormSelectDrawer} from '../../select/FormSelectDrawer';
import {type QualifiedOption, Select} from '../../select/Select';
import type {SelectValue} from '../../select/SelectDrawer';
import type {SelectionTypeName} from '../../select/selectionRules';
import {Sample} from '../Sample';

/**
 * The label doubles as id. The order matters: cities[3] is Delhi, and the first 8 run from Agra to
 * Kochi.
 */
const cities: QualifiedOption[] = [
  'Agra',
  'Bengaluru',
  'Chennai',
  'Delhi',
  'Guwahati',
  'Hyderabad',
  'Jaipur',
  'Kochi',
  'Lucknow',
  'Mumbai',
  'Pune East',
  'Pune West',
].map(label => ({id: label, label}));

/**
 * The three props that ChosenSelect sets itself are left out. It spreads the rest last, so without
 * this a caller could override them and cut the select off from its state.
 */
type ChosenSelectProps = Omit<
  ComponentProps<typeof Select<QualifiedOption, SelectionTypeName>>,
  'onChange' | 'options' | 'title'
>;

/** A select that keeps its own choice, as the form around it would. */
function ChosenSelect({value: first, ...rest}: ChosenSelectProps) {
  // first is read on mount only; left out, it means that nothing is chosen.
  const [value, setValue] = useState<SelectValue<QualifiedOption>>(first);
  return (
    <Select title="Pickup city" options={cities} value={value} onChange={setValue} {...rest} />
  );
}

/**
 * ask is given a function that gets close and returns the drawer. Confirming calls close without
 * arguments, so the chosen cities are dropped.
 */
function FormSelectButton({action, count}: {action: keyof typeof FORM_ACTION; count: number}) {
  // Maps id to label: a count of 4 gives Agra, Bengaluru, Chennai and Delhi. A smaller count would
  // leave out Delhi, which the drawer is given as its default.
  const labels = Object.fromEntries(cities.slice(0, count).map(({id, label}) => [id, label]));
  return (
    <SimpleButton
      title={`${action}, ${count} options`}
      onPress={() =>
        void ask<void>(close => (
          <FormSelectDrawer
            title="Select city"
            action={action}
            allowed_values={labels}
            default_value={[{value: 'Delhi'}]}
            onConfirm={() => close()}
            onCancel={close}
          />
        ))
      }
    />
  );
}

/**
 * The unit sample spreads a city and adds a qualifier, giving {id: 'Agra', label: 'Agra',
 * qualifier: 'kg'}; 'kg' is also among its qualifierOptions.
 */
export const SelectPanel = () => (
  <>
    <Sample title="Nothing chosen, with a placeholder of its own">
      <ChosenSelect selectionType="SINGLE" />
      <ChosenSelect selectionType="SINGLE" placeholder="Choose a city" />
    </Sample>
    <Sample title="One, searchable among 12; several; disabled">
      <ChosenSelect selectionType="SINGLE_STRICT" value={cities[3]} searchable />
      <ChosenSelect selectionType="MULTIPLE" value={cities.slice(0, 8)} />
      <ChosenSelect selectionType="SINGLE" value={cities[3]} disabled />
    </Sample>
    <Sample title="With a unit">
      <ChosenSelect
        selectionType="SINGLE"
        value={{...cities[0], qualifier: 'kg'}}
        qualifierOptions={['g', 'kg']}
      />
    </Sample>
    <Sample title="FormSelectDrawer">
      <FormSelectButton action="SINGLE_SELECT" count={4} />
      <FormSelectButton action="MULTI_SELECT" count={12} />
    </Sample>
  </>
);
