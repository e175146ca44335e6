import {SearchPage, useSearchWithHistory} from '@/kits/search';
import {withScreenTracking} from '@/runtime/analytics';
import {CampaignList} from './CampaignList';
import {searchTracker} from './targets';
import {useCampaigns} from './useCampaigns';

/** Finds campaigns by their names. */
function CampaignSearchPage() {
  const search = useSearchWithHistory('', 'pla/campaign_search');
  const [{finalVal}] = search;
  const campaigns = useCampaigns(searchTracker, finalVal);
  return (
    <SearchPage search={search} placeholder="Search by Campaign Name">
      <CampaignList campaigns={campaigns} />
    </SearchPage>
  );
}

export default withScreenTracking(CampaignSearchPage, searchTracker);
