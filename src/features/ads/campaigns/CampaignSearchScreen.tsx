import {SearchHistory, SearchNavbar, useSearchWithHistory} from '@/kits/search';
import {withScreenTracking} from '@/runtime/analytics';
import {Page, useWayBack} from '@/ui/page';
import {CampaignList} from './CampaignList';
import {searchTracker as tracker} from './targets';
import {useCampaigns} from './useCampaigns';

/** Finds campaigns by their names. */
function CampaignSearchPage() {
  const [{value, finalVal, history}, {change, submit, history: earlier}] = useSearchWithHistory(
    '',
    {storageKey: 'pla/campaign_search'},
  );
  const campaigns = useCampaigns(tracker, finalVal);
  const goBack = useWayBack();
  return (
    <Page>
      <SearchNavbar
        placeholder="Search by Campaign Name"
        value={value}
        onChangeText={change}
        onSubmitEditing={() => submit()}
        onClear={() => change('')}
        onBackPress={goBack}
      />
      <Page.Body>
        {value && finalVal ? (
          <CampaignList campaigns={campaigns} tracker={tracker} />
        ) : (
          <SearchHistory
            data={history.history}
            onSelect={earlier.onSelect}
            onRemove={earlier.remove}
            onClearHistory={earlier.clearAll}
          />
        )}
      </Page.Body>
    </Page>
  );
}

export const CampaignSearchScreen = withScreenTracking(CampaignSearchPage, tracker);
