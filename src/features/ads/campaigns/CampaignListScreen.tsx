import {StyleSheet} from 'react-native';
import {withScreenTracking} from '@/runtime/analytics';
import {getConfigNameSpace} from '@/runtime/remote';
import {useAppNavigator} from '@/shell/navigation';
import {FloatingButton} from '@/ui/buttons';
import {AddIcon} from '@/ui/icons';
import {snackbar} from '@/ui/overlays';
import {TitledPage} from '@/ui/page';
import {SearchBarDummy} from '@/ui/tabs';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {CampaignList} from './CampaignList';
import {OverallPerformance} from './OverallPerformance';
import {targets, tracker} from './targets';
import {useCampaigns} from './useCampaigns';

/** The seller's home for advertising: what ads earn and cost, and every campaign. */
function CampaignListPage() {
  const campaigns = useCampaigns(tracker);
  const [, {goToPLA}] = useAppNavigator();
  const canCreate = getConfigNameSpace('PLA_1').getValue('createCampaignEnabled', true);
  const search = () => {
    tracker.target(targets.Search).click();
    goToPLA({screen: 'PLACampaignSearch'});
  };
  const showCreated = () => {
    campaigns.setStatus('SERVICEABLE');
    snackbar.show({text: 'Campaign was created successfully', variant: 'positive'});
  };
  return (
    <TitledPage title="Advertising" exit="menu">
      <CampaignList
        campaigns={campaigns}
        head={<OverallPerformance />}
        aboveChips={
          <SearchBarDummy
            placeholder="Search Campaign"
            onPress={search}
            style={styles.search}
            inputStyle={styles.searchBox}
          />
        }
      />
      {canCreate && (
        <FloatingButton
          onPress={() => goToPLA({screen: 'PLACreateCampaign', params: {onSuccess: showCreated}})}>
          <AddIcon color={OvColors.White} />
          <Text color={OvColors.White} fontWeight="bold">
            New Campaign
          </Text>
        </FloatingButton>
      )}
    </TitledPage>
  );
}

export default withScreenTracking(CampaignListPage, tracker);

const styles = StyleSheet.create({
  search: {backgroundColor: OvColors.White},
  searchBox: {borderWidth: 1, borderColor: OvColors.InnerBorder},
});
