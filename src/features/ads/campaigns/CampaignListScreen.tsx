import {withScreenTracking} from '@/runtime/analytics';
import {TitledPage} from '@/ui/page';
import {usePLANavigator} from '../shared/usePLANavigator';
import {CampaignList} from './CampaignList';
import {OverallPerformance} from './OverallPerformance';
import {SearchEntry} from './SearchEntry';
import {targets, tracker} from './targets';
import {useCampaigns} from './useCampaigns';

/** The seller's home for advertising: what ads earn and cost, and every campaign. */
function CampaignListPage() {
  const campaigns = useCampaigns(tracker);
  const {gotoCampaignSearch} = usePLANavigator();
  const search = () => {
    tracker.target(targets.Search).click();
    gotoCampaignSearch();
  };
  return (
    <TitledPage title="Advertising" exit="menu">
      <CampaignList
        campaigns={campaigns}
        tracker={tracker}
        head={<OverallPerformance />}
        aboveChips={<SearchEntry onPress={search} />}
      />
    </TitledPage>
  );
}

export const CampaignListScreen = withScreenTracking(CampaignListPage, tracker);
