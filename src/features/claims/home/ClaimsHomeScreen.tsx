import {useState} from 'react';
import {RefreshControl, StyleSheet} from 'react-native';
import {HelpContentHandler, ModalWithHelpContent} from '@/kits/helpContent';
import {withScreenTracking} from '@/runtime/analytics';
import {useGQLQuery} from '@/runtime/graphql';
import {useAppNavigator} from '@/shell/navigation';
import {FloatingButton} from '@/ui/buttons';
import {AddIcon, DownloadIcon} from '@/ui/icons';
import {PressableRow} from '@/ui/layout';
import {Page, TitledPage} from '@/ui/page';
import {SearchBarDummy} from '@/ui/tabs';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {mayClaim, useRiskProfile} from '../shared/risk';
import {RiskProfileBanner} from '../shared/RiskProfileBanner';
import {autoBuckets, sellerBuckets} from '../shared/statuses';
import {BucketRows, type OpenBucket} from './BucketRows';
import {downloadReport} from './downloadReport';
import {TVG_CLAIM_COUNTS} from './requests';
import {targets, tracker} from './targets';

/** Where a seller's claims begin, and how they stand. */
function ClaimsHome() {
  const [, {goToTVG}] = useAppNavigator();
  const [{data, loading, error}, {fetch}] = useGQLQuery(TVG_CLAIM_COUNTS, {
    fetchPolicy: 'no-cache',
  });
  const [riskProfile, fetchRiskProfile] = useRiskProfile();
  const [showsHelp, setShowsHelp] = useState(false);
  const reload = () => {
    void fetch();
    void fetchRiskProfile();
  };

  const {seller_claims, auto_processed_claims} = data?.getClaimCounts ?? {};
  const counts = Object.fromEntries([
    ['ALL', seller_claims?.total],
    ...(seller_claims?.state_counts ?? []).map(({state, count}) => [state, count]),
    ...(auto_processed_claims ?? []).map(({source, count}) => [source, count]),
  ]) as Record<string, number | null | undefined>;

  const openHelp = () => {
    tracker.target(targets.HELP).click();
    setShowsHelp(true);
  };
  const openBucket = (bucket: OpenBucket) => {
    tracker.target(bucket.status).click();
    goToTVG({screen: 'TVGTicketList', params: bucket});
  };
  const search = () => {
    tracker.target(targets.SEARCH).click();
    goToTVG({screen: 'TVGSearchIssue', params: {riskProfile}});
  };
  const create = () => {
    tracker.target(targets.CREATE).click();
    if (mayClaim(riskProfile)) goToTVG({screen: 'TVGScanner'});
  };
  const rows = {countOf: (bucket: string) => counts[bucket] ?? 0, onPress: openBucket};

  return (
    <TitledPage
      title="TVG Claims"
      exit="menu"
      tracker={tracker}
      actions={[{Component: <HelpContentHandler openModal={openHelp} />}]}>
      <SearchBarDummy placeholder="Enter Order ID / Claim ID / Order Item ID" onPress={search} />
      <RiskProfileBanner riskProfile={riskProfile} />
      <Page.Body loading={loading} error={error} onRetry={reload}>
        <Page.Scroll
          refreshControl={<RefreshControl refreshing={loading} onRefresh={reload} />}
          contentContainerStyle={styles.content}>
          <BucketRows title="Claims raised by you" labels={sellerBuckets} {...rows} />
          <BucketRows title="Auto Approved Claims" labels={autoBuckets} {...rows} />
          <PressableRow
            justify="flex-start"
            spacing={8}
            onPress={() => void downloadReport()}
            style={styles.report}>
            <DownloadIcon color={OvColors.Blue} />
            <Text type={TextType.HEADER} color={OvColors.Blue}>
              DOWNLOAD 30 DAYS DATA
            </Text>
          </PressableRow>
        </Page.Scroll>
      </Page.Body>
      <FloatingButton onPress={create}>
        <AddIcon color={OvColors.White} />
        <Text color={OvColors.White}>Create</Text>
      </FloatingButton>
      <ModalWithHelpContent
        id="tvg_view"
        title="TVG Help"
        isVisible={showsHelp}
        onClose={() => setShowsHelp(false)}
      />
    </TitledPage>
  );
}

export const ClaimsHomeScreen = withScreenTracking(ClaimsHome, tracker);

const styles = StyleSheet.create({
  // Clear of the button that stands over the list.
  content: {padding: 0, paddingBottom: 72},
  report: {minHeight: 56, paddingHorizontal: 12, backgroundColor: OvColors.White},
});
