import {useState} from 'react';
import {ThinDivider} from '../display/dividers';
import {ValuePickerDrawer} from '../overlays/ValuePickerDrawer';
import {useTheme} from '../theme/ThemeProvider';
import {SearchableSelectList} from './SearchableSelectList';
import {groupOf, SELECTION_GROUP_TYPE} from './selectionRules';
import {useSelectionGroup} from './useSelectionGroup';

export const FORM_ACTION = {
  SINGLE_SELECT: 'SINGLE_SELECT',
  MULTI_SELECT: 'MULTI_SELECT',
} as const;

interface KeyValue {
  value?: string;
}

export interface FormSelectDrawerProps {
  /** A `FORM_ACTION`; with any other the drawer stays empty. */
  action?: string;
  /** The labels of the options by key. */
  allowed_values: Record<string, string>;
  default_value?: KeyValue[] | null;
  title: string;
  /** From how many options there is a search box. */
  threshold?: number;
  onConfirm(chosen: KeyValue[]): void;
  onCancel(): void;
}

const types: Record<string, SELECTION_GROUP_TYPE | undefined> = {
  [FORM_ACTION.SINGLE_SELECT]: SELECTION_GROUP_TYPE.SINGLE_STRICT,
  [FORM_ACTION.MULTI_SELECT]: SELECTION_GROUP_TYPE.MULTIPLE,
};

/** A drawer's content for choosing among the options of a server-described field. */
export function FormSelectDrawer({action = '', ...rest}: FormSelectDrawerProps) {
  const type = types[action];
  return type === undefined ? null : <SelectComponent type={type} {...rest} />;
}

interface SelectComponentProps extends Omit<FormSelectDrawerProps, 'action'> {
  type: SELECTION_GROUP_TYPE;
}

function SelectComponent({
  type,
  allowed_values,
  default_value,
  title,
  threshold = 10,
  onConfirm,
  onCancel,
}: SelectComponentProps) {
  const [{theme}] = useTheme();
  const multiple = type === SELECTION_GROUP_TYPE.MULTIPLE;
  const [stored] = useState(() =>
    groupOf(storedChoice(allowed_values, default_value, multiple), type),
  );
  const [{items, selected}, {toggleSelection}] = useSelectionGroup(type, stored);
  const searchable = items.length >= threshold;

  const confirm = () => {
    const chosen = multiple ? items.filter(item => item.selected) : [items[selected]];
    onConfirm(chosen.map(item => ({value: item?.data})));
  };
  return (
    <ValuePickerDrawer
      title={title}
      fullHeight={searchable}
      onCancel={onCancel}
      onConfirm={confirm}>
      <SearchableSelectList
        items={items}
        multiple={multiple}
        searchable={searchable}
        onPress={toggleSelection}
      />
      <ThinDivider style={{opacity: 1, backgroundColor: theme.border.viewContainerBorder}} />
    </ValuePickerDrawer>
  );
}

/** The options with the stored choice marked; of several stored for a single choice, the last. */
function storedChoice(
  labels: Record<string, string>,
  stored: KeyValue[] | null | undefined,
  multiple: boolean,
) {
  const options = Object.entries(labels);
  const keys = (stored ?? []).map(({value}) => value);
  const known = keys.filter(key => options.some(([option]) => option === key));
  const chosen = multiple ? known : known.slice(-1);
  return options.map(([key, label]) => ({label, selected: chosen.includes(key), data: key}));
}
