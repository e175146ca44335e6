import {useSearch} from './useSearch';
import {useSearchHistory} from './useSearchHistory';

/**
 * A search that remembers what was submitted:
 *
 *     const [search, {change, submit, history}] = useSearchWithHistory('', 'orders_search');
 *     <SearchNavbar value={search.value} onChangeText={change} onSubmitEditing={() => submit()} ... />
 *     {search.finalVal ? <Results term={search.finalVal} /> : <SearchHistory data={search.history.history} ... />}
 */
export function useSearchWithHistory(initial: string, storageKey: string) {
  const [text, search] = useSearch(initial);
  const [history, {add, remove, clearAll}] = useSearchHistory(storageKey);

  const submit = (chosen?: string, label?: string) => {
    const value = chosen ?? text.value;
    search.submit(value);
    add(value.trim(), label);
  };
  const onSelect = (chosen: string) =>
    submit(chosen, history.history.find(entry => entry.value === chosen)?.label);

  return [
    {...text, history},
    {change: search.change, submit, history: {add, remove, clearAll, onSelect}},
  ] as const;
}
