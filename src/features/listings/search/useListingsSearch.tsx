import {ListingsListTracker, targets} from '@/kits/listings/targets';
import {useSearchWithHistory} from '@/kits/search';
import {VoiceSearch} from '@/kits/voiceSearch';

const {SEARCH} = targets;
const report = (target: string) => ListingsListTracker.target(target).click();

/** What the seller looks for among the listings: typed, spoken, or looked for before. */
export function useListingsSearch() {
  const [search, {change, submit, history}] = useSearchWithHistory('', {
    storageKey: 'listings_list_search',
  });
  return {
    search,
    searchField: {
      placeholder: 'Enter Product title / SKU / OSN',
      value: search.value,
      onChangeText: change,
      onClear() {
        report(SEARCH.CLEAR);
        change('');
      },
      onSubmitEditing() {
        report(SEARCH.SUBMIT_TEXT);
        submit();
      },
      Icon: (
        <VoiceSearch
          onStart={() => report(SEARCH.VOICE)}
          onText={text => {
            report(SEARCH.SUBMIT_VOICE);
            submit(text);
          }}
        />
      ),
    },
    historyProps: {
      data: search.history.history,
      onSelect(value: string) {
        report(SEARCH.SUBMIT_SUGGESTION);
        history.onSelect(value);
      },
      onRemove(value: string) {
        report(SEARCH.DISCARD_SUGGESTION);
        history.remove(value);
      },
      onClearHistory() {
        report(SEARCH.CLEAR_SUGGESTIONS);
        history.clearAll();
      },
    },
  };
}
