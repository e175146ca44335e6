import {ask} from '../overlays/ask';
import {showToast} from '../overlays/toast';
import {SelectDrawer, type SelectDrawerProps, type SelectOption} from './SelectDrawer';

type Question<Option> = Pick<
  SelectDrawerProps<Option, 'SINGLE'>,
  'title' | 'options' | 'searchable'
>;

/** Lets the seller choose one option: `const reason = await choose({title, options})`. */
export const choose = <Option extends SelectOption>(
  question: Question<Option> & {value?: Option},
) =>
  ask<Option>(answer => (
    <SelectDrawer
      {...question}
      selectionType="SINGLE"
      // A tap on the present choice keeps it.
      onChange={chosen => answer(chosen ?? question.value)}
      onCancel={() => answer()}
    />
  ));

interface SeveralQuestion<Option> extends Question<Option> {
  value?: Option[];
  /** Said when nothing is chosen; the seller then goes on choosing. */
  ifNone?: string;
}

/** Lets the seller choose among the options, once or several times. */
export const chooseSeveral = <Option extends SelectOption>({
  ifNone,
  ...question
}: SeveralQuestion<Option>) =>
  ask<Option[]>(answer => (
    <SelectDrawer
      {...question}
      selectionType="MULTIPLE"
      onChange={chosen => (ifNone && chosen.length === 0 ? showToast(ifNone) : answer(chosen))}
      onCancel={() => answer()}
    />
  ));
