import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {useWallet} from '@/kits/ads';
import {useLoad} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {shortRupees} from '@/ui/format';
import {CalendarIcon, ChevronUpIcon} from '@/ui/icons';
import {Column, Row} from '@/ui/layout';
import {useHelperViews} from '@/ui/overlays';
import {choose} from '@/ui/select';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {Actions} from '../shared/Actions';
import {campaignFigures} from '../shared/figures';
import {WalletIcon} from '../shared/icons';
import {Performance} from '../shared/Performance';
import {PressBox} from '../shared/PressBox';
import {customDuration, getCampaignDurationFilters, isCustom} from './durations';
import {fetchCampaignsSummary} from './requests';
import {targets, tracker} from './targets';

/** What all ads have brought in a time of the seller's choice, and what is left to spend. */
export function OverallPerformance() {
  const [duration, setDuration] = useState(getCampaignDurationFilters()[0]);
  const summary = useLoad(fetchCampaignsSummary, duration);
  const {balance} = useWallet();
  const [, {goToPLA}] = useAppNavigator();
  const {dateRangePicker} = useHelperViews();

  const chooseDuration = async () => {
    const chosen = await choose({
      title: 'Select Date Range',
      options: getCampaignDurationFilters(),
      value: duration,
    });
    if (!chosen) return;
    tracker.target(targets.DateFilter(chosen.id)).action('CHANGE');
    if (!isCustom(chosen)) return setDuration(chosen);
    dateRangePicker.show({onChange: period => setDuration(customDuration(chosen, period))});
  };
  const openWallet = () => {
    tracker.target(targets.WalletBalance).click();
    goToPLA({screen: 'PLAWalletDetails'});
  };

  return (
    <Column style={styles.head}>
      <Row wrap="wrap" justify="space-between" spacing={8} style={styles.titleRow}>
        <Text type={TextType.SUBHEAD} role="heading" fontWeight="bold" style={styles.title}>
          Overall Performance
        </Text>
        <PressBox
          accessibilityLabel={`${duration.label}, date range`}
          onPress={() => void chooseDuration()}>
          <CalendarIcon />
          <Text color={OvColors.Black}>{duration.label}</Text>
          <ChevronUpIcon />
        </PressBox>
      </Row>
      <Performance
        loading={summary.loading}
        error={summary.error}
        data={campaignFigures(summary.data?.sellerLevelMetric)}
        onRetry={() => void summary.reload()}
      />
      <Actions
        actions={[
          {
            Icon: WalletIcon,
            label: `Wallet Balance - ${shortRupees(balance?.available_amount)}`,
            onPress: openWallet,
          },
        ]}
      />
    </Column>
  );
}

const styles = StyleSheet.create({
  head: {paddingTop: 12, backgroundColor: OvColors.White},
  titleRow: {paddingHorizontal: 12, paddingBottom: 12},
  title: {flexShrink: 1},
});
