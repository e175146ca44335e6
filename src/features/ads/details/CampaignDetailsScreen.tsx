import {useNavigation} from '@react-navigation/native';
import {type AdGroupSummary} from '@/kits/ads';
import {type AdsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useLoad} from '@/runtime/net';
import {getConfigNameSpace} from '@/runtime/remote';
import {useAppNavigator} from '@/shell/navigation';
import {counted} from '@/ui/format';
import {ListHeader} from '@/ui/lists';
import {BackdropLoader} from '@/ui/overlays';
import {Page, TitledPage} from '@/ui/page';
import {AdCard} from '../shared/AdCard';
import {adGroupCard, campaignCard} from '../shared/campaignCard';
import {getReadableCampaignDuration} from '../shared/dates';
import {campaignFigures} from '../shared/figures';
import {statusActions} from '../shared/statusActions';
import {type CampaignAction, useStatusChange} from '../shared/useStatusChange';
import {DetailsHead, listHeader} from './DetailsHead';
import {fetchCampaignDetails} from './requests';
import {campaignTracker as tracker} from './targets';

/** One campaign: what it earns, what can be done with it, and its ad groups. */
function CampaignDetailsPage({route}: ScreenProps<AdsScreens['PLACampaignDetails']>) {
  const {campaignId, campaignDetails, onDelete, onStatusUpdate} = route.params;
  const details = useLoad(fetchCampaignDetails, campaignId);
  const campaign = details.data ?? campaignDetails;
  const info = campaign?.campaignInfo;
  const navigation = useNavigation();
  const [, {goToPLA}] = useAppNavigator();
  const canEdit = getConfigNameSpace('PLA_1').getValue('editCampaignEnabled', true);
  const statusChange = useStatusChange('CAMPAIGN');

  const reload = () => void details.reload();
  const change = (action: CampaignAction) => async () => {
    if (!(await statusChange.run({id: campaignId}, action))) return;
    if (action === 'DELETE') {
      // A link may have led the seller elsewhere meanwhile.
      if (navigation.isFocused()) navigation.goBack();
      onDelete?.();
    } else {
      reload();
    }
    onStatusUpdate?.();
  };
  const edit = () => {
    const showChanged = () => {
      reload();
      onStatusUpdate?.();
    };
    goToPLA({
      screen: 'PLACreateCampaign',
      params: {campaignId, onSuccess: showChanged, onDraftSaved: showChanged},
    });
  };
  const openAdGroup = ({id}: AdGroupSummary) =>
    goToPLA({
      screen: 'PLAAdGroupDetails',
      params: {campaignId, adGroupId: id, onStatusUpdate: reload},
    });

  return (
    <TitledPage title="Campaign Details">
      <Page.Scroll showsVerticalScrollIndicator={false} contentContainerStyle={{padding: 0}}>
        <DetailsHead
          card={campaign && campaignCard(campaign)}
          lines={[
            info && `ID: ${info.id}`,
            info && `Duration: ${getReadableCampaignDuration(info.startDate, info.endDate)}`,
          ]}
          performance={{
            loading: details.loading && !campaign,
            error: details.error,
            data: campaignFigures(campaign?.progress),
            onRetry: reload,
          }}
          actions={statusActions(info?.allowedActions, tracker, {
            PAUSE: change('PAUSE'),
            RESUME: change('RESUME'),
            ABORT: change('ABORT'),
            DELETE: change('DELETE'),
            EDIT: canEdit ? edit : undefined,
          })}
        />
        <ListHeader style={listHeader}>
          <ListHeader.Text>{counted(campaign?.adgroups?.length, 'Ad Group')}</ListHeader.Text>
        </ListHeader>
        {details.loading && !campaign?.adgroups && <AdCard />}
        {campaign?.adgroups?.map(adGroup => (
          <AdCard
            key={adGroup.id}
            data={adGroupCard({
              ...adGroup,
              budgetCap: adGroup.budgetCap || info?.budget,
              progress: {ROI: adGroup.progress?.ROI ?? 0},
            })}
            onPress={() => openAdGroup(adGroup)}
          />
        ))}
      </Page.Scroll>
      <BackdropLoader visible={statusChange.busy} />
    </TitledPage>
  );
}

export const CampaignDetailsScreen = withScreenTracking(CampaignDetailsPage, tracker);
