import {useState} from 'react';
import {zentiqTargets} from '@/kits/recommendations';
import {type GrowthScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {AppNavigationBar, Page} from '@/ui/page';
import {CollapsingHead} from '@/ui/tabs';
import {GrowthOpportunities} from './GrowthOpportunities';
import {HubHead} from './HubHead';
import {type MainTab} from './mainTabs';
import {OtherRecommendation} from './OtherRecommendation';

/** The growth centre: what to do next to sell more. */
function Zentiq({route: {params}}: ScreenProps<GrowthScreens['Zentiq']>) {
  const [tab, setTab] = useState<MainTab>('listing_opportunity');
  // Whoever is led here again, maybe to another cohort, begins there.
  const [visit, setVisit] = useState({params, number: 0});
  if (visit.params !== params) {
    setVisit({params, number: visit.number + 1});
    setTab('listing_opportunity');
  }
  return (
    <Page>
      <AppNavigationBar title="Zentiq" />
      <Page.Body>
        <CollapsingHead head={<HubHead chosen={tab} onChoose={setTab} />}>
          {tab === 'listing_opportunity' ? (
            <GrowthOpportunities key={visit.number} {...params} />
          ) : (
            <OtherRecommendation />
          )}
        </CollapsingHead>
      </Page.Body>
    </Page>
  );
}

export default withScreenTracking(Zentiq, zentiqTargets);
