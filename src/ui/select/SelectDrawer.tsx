import isEqual from 'fast-deep-equal';
import {useEffect, useRef} from 'react';
import {ValuePickerDrawer} from '../overlays/ValuePickerDrawer';
import {SearchableSelectList} from './SearchableSelectList';
import {
  getSelectionGroupType,
  groupOf,
  type SelectionGroupState,
  type SelectionItem,
  type SelectionTypeName,
} from './selectionRules';
import {useSelectionGroup} from './useSelectionGroup';

export interface SelectOption {
  id: string | number;
  label: string;
}

export type SelectValue<Option> = Option | Option[] | null | undefined;

/** What a choice reports: a list, or one option. A second tap in "SINGLE" leaves none. */
export type SelectChoice<Option, Type extends SelectionTypeName> = Type extends 'MULTIPLE'
  ? Option[]
  : Option | undefined;

export interface SelectDrawerProps<Option, Type extends SelectionTypeName> {
  options: Option[];
  /** The current choice; matched to the options by `id`. */
  value?: SelectValue<Option>;
  title: string;
  selectionType: Type;
  /** For long lists: a search box, and the current choice on top. */
  searchable?: boolean;
  /** Reports a single choice at the tap, several at "Confirm". The caller closes the drawer. */
  onChange(choice: SelectChoice<Option, Type>): void;
  onCancel(): void;
}

/** A drawer's content for choosing among options. */
export function SelectDrawer<Option extends SelectOption, Type extends SelectionTypeName>({
  options,
  value,
  title,
  selectionType,
  searchable = false,
  onChange,
  onCancel,
}: SelectDrawerProps<Option, Type>) {
  const multiple = selectionType === 'MULTIPLE';
  const [group, {toggleSelection}] = useGroupOf(itemsOf(options, value, searchable), selectionType);

  const confirm = ({items, selected}: SelectionGroupState<SelectionItem<Option>>) => {
    const choice = multiple
      ? items.filter(item => item.selected).map(({data}) => data)
      : items[selected]?.data;
    onChange(choice as SelectChoice<Option, Type>);
  };
  const tap = (position: number) => {
    const changed = toggleSelection(position);
    if (!multiple) confirm(changed);
  };

  return (
    <ValuePickerDrawer
      title={title}
      fullHeight={searchable}
      onCancel={onCancel}
      onConfirm={multiple ? () => confirm(group) : undefined}>
      <SearchableSelectList
        items={group.items}
        multiple={multiple}
        searchable={searchable}
        onPress={tap}
      />
    </ValuePickerDrawer>
  );
}

function itemsOf<Option extends SelectOption>(
  options: Option[],
  value: SelectValue<Option>,
  chosenFirst: boolean,
): SelectionItem<Option>[] {
  const chosen = [value].flat().map(option => option?.id);
  const items = options.map(option => ({
    label: option.label,
    selected: !!option.id && chosen.includes(option.id),
    data: option,
  }));
  return chosenFirst
    ? [...items.filter(({selected}) => selected), ...items.filter(({selected}) => !selected)]
    : items;
}

/** A selection group that starts again when its items change by content. */
function useGroupOf<Option>(items: SelectionItem<Option>[], typeName: SelectionTypeName) {
  const type = getSelectionGroupType(typeName);
  const [group, actions] = useSelectionGroup(type, groupOf(items, type));
  const loaded = useRef(items);
  useEffect(() => {
    if (isEqual(loaded.current, items)) return;
    loaded.current = items;
    actions.setItemsWithSelection(items);
  }, [actions, items]);
  return [group, actions] as const;
}
