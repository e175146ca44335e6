import {type ComponentProps} from 'react';
import {ListingsListTracker, searchTargets, targets} from '@/kits/listings/targets';
import {SearchPage, useSearchWithHistory} from '@/kits/search';
import {VoiceSearch} from '@/kits/voiceSearch';

const {START, SUBMIT} = targets.VOICE_SEARCH;

export const useListingsSearch = () => useSearchWithHistory('', 'listings_list_search');

type Given = 'placeholder' | 'tracker' | 'targets' | 'Icon';

/** The page on which sellers search their listings: by words typed, spoken, or used before. */
export function ListingsSearchPage(props: Omit<ComponentProps<typeof SearchPage>, Given>) {
  const [, {submit}] = props.search;
  return (
    <SearchPage
      {...props}
      placeholder="Enter Product title / SKU / OSN"
      tracker={ListingsListTracker}
      targets={searchTargets}
      Icon={
        <VoiceSearch
          onStart={() => ListingsListTracker.target(START).click()}
          onText={text => {
            ListingsListTracker.target(SUBMIT).click();
            submit(text);
          }}
        />
      }
    />
  );
}
