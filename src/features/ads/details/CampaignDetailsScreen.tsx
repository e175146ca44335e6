import {useState} from 'react';
import {type AdGroupSummary, type Campaign} from '@/kits/ads';
import {type AdsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {changeRow, removeRow, useLoad} from '@/runtime/net';
import {getConfigNameSpace} from '@/runtime/remote';
import {useLatest} from '@/runtime/util';
import {useAppNavigator} from '@/shell/navigation';
import {counted} from '@/ui/format';
import {ListHeader} from '@/ui/lists';
import {BackdropLoader} from '@/ui/overlays';
import {Page, TitledPage} from '@/ui/page';
import {joinCampaigns} from '../campaigns/requests';
import {AdCard} from '../shared/AdCard';
import {adGroupCard, campaignCard} from '../shared/campaignCard';
import {getReadableCampaignDuration} from '../shared/dates';
import {campaignFigures} from '../shared/figures';
import {statusActions} from '../shared/statusActions';
import {type StatusAction} from '../shared/toggle';
import {DetailsHead, listHeader} from './DetailsHead';
import {changeCampaign, fetchCampaignDetails, withChange} from './requests';
import {campaignTracker as tracker} from './targets';
import {useRecordActions} from './useRecordActions';

/** One campaign: what it earns, what can be done with it, and its ad groups. */
function Details({campaignId, campaignDetails}: AdsScreens['PLACampaignDetails']) {
  const details = useLoad(fetchCampaignDetails, campaignId);
  const latest = useLatest(details.data);
  /** Shown until the details are there, and changed with what the seller does meanwhile. */
  const [row, setRow] = useState(campaignDetails);
  const campaign = details.data ?? row;
  const info = campaign?.campaignInfo;
  const [, {goToPLA}] = useAppNavigator();
  const canEdit = getConfigNameSpace('PLA_1').getValue('editCampaignEnabled', true);
  const changeShown = (change: (campaign: Campaign) => Campaign) => {
    const {current} = latest;
    if (current) details.setData(change(current));
    else setRow(known => known && change(known));
  };

  const show = (action: StatusAction) => {
    if (action === 'DELETE') return removeRow(joinCampaigns, campaignId);
    const changed = ({campaignInfo, ...rest}: Campaign): Campaign => ({
      ...rest,
      campaignInfo: withChange(campaignInfo, action),
    });
    changeShown(changed);
    changeRow(joinCampaigns, campaignId, changed);
  };
  const {busy, handlers} = useRecordActions(action => changeCampaign(campaignId, action), show);

  const edit = () => goToPLA({screen: 'PLACreateCampaign', params: {campaignId}});
  const showAdGroup = (id: string, action: StatusAction) => {
    const changed = (adGroup: AdGroupSummary) =>
      adGroup.id !== id ? adGroup : action === 'DELETE' ? [] : withChange(adGroup, action);
    changeShown(({adgroups, ...rest}) => ({...rest, adgroups: adgroups?.flatMap(changed)}));
  };
  const openAdGroup = ({id}: AdGroupSummary) =>
    goToPLA({
      screen: 'PLAAdGroupDetails',
      params: {campaignId, adGroupId: id, onChange: action => showAdGroup(id, action)},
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
            loading: details.loading,
            error: details.error,
            // A row of a list has but some of the figures.
            data: campaignFigures(details.data?.progress),
            onRetry: () => void details.reload(),
          }}
          actions={statusActions(info?.allowedActions, tracker, {
            ...handlers,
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
      <BackdropLoader visible={busy} />
    </TitledPage>
  );
}

const CampaignDetails = ({route: {params}}: ScreenProps<AdsScreens['PLACampaignDetails']>) => (
  <Details key={params.campaignId} {...params} />
);

export default withScreenTracking(CampaignDetails, tracker);
