import {useState} from 'react';
import {createStore, useStore} from 'zustand';
import {
  groupOf,
  SELECTION_GROUP_TYPE,
  type SelectionGroupState,
  type SelectionItem,
  toggled,
} from './selectionRules';

/** Each action answers the group as it now is, for a handler that goes on with the new selection. */
export interface SelectionActions<Item> {
  toggleSelection(position: number): SelectionGroupState<Item>;
  setItems(items: Item[]): SelectionGroupState<Item>;
  setItemsWithSelection(items: Item[]): SelectionGroupState<Item>;
}

function createSelectionGroup<Item extends {selected?: boolean}>(
  type: SELECTION_GROUP_TYPE,
  initial: SelectionGroupState<Item>,
) {
  const store = createStore(() => initial);
  const publish = (group: SelectionGroupState<Item>) => {
    store.setState(group);
    return group;
  };
  const actions: SelectionActions<Item> = {
    toggleSelection: position => publish(toggled(store.getState(), type, position)),
    setItems: items =>
      publish(
        groupOf(
          items.map(item => ({...item, selected: false})),
          type,
        ),
      ),
    setItemsWithSelection: items => publish(groupOf(items, type)),
  };
  return {store, actions};
}

/** Which of a list's items are selected. The type holds for the life of the group. */
export function useSelectionGroup<Item extends {selected?: boolean} = SelectionItem>(
  type = SELECTION_GROUP_TYPE.SINGLE_STRICT,
  initial: SelectionGroupState<Item> = {selected: -1, items: []},
): [SelectionGroupState<Item>, SelectionActions<Item>] {
  const [group] = useState(() => createSelectionGroup(type, initial));
  return [useStore(group.store), group.actions];
}
