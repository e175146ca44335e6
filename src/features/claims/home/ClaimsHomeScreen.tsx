import {useState} from 'react';
import {RefreshControl, StyleSheet} from 'react-native';
import {HelpContentHandler, ModalWithHelpContent} from '@/kits/helpContent';
import {withScreenTracking} from '@/runtime/analytics';
import {renewAll} from '@/runtime/renewal';
import {useAppNavigator} from '@/shell/navigation';
import {FloatingButton} from '@/ui/buttons';
import {RefreshFailure} from '@/ui/display';
import {AddIcon, DownloadIcon} from '@/ui/icons';
import {PressableRow} from '@/ui/layout';
import {Page, TitledPage} from '@/ui/page';
import {SearchBarDummy} from '@/ui/tabs';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {mayClaim, useRiskProfile} from '../shared/risk';
import {RiskProfileBanner} from '../shared/RiskProfileBanner';
import {autoBuckets, sellerBuckets} from '../shared/statuses';
import {useClaimCounts} from '../shared/useClaimCounts';
import {BucketRows, type OpenBucket} from './BucketRows';
import {downloadReport} from './downloadReport';
import {targets, tracker} from './targets';

/** Where a seller's claims begin, and how they stand. */
function ClaimsHome() {
  const [, {goToTVG}] = useAppNavigator();
  const {countOf, ...counts} = useClaimCounts();
  const {loading, error, data} = counts;
  const riskProfile = useRiskProfile();
  const [showsHelp, setShowsHelp] = useState(false);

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
    goToTVG({screen: 'TVGSearchIssue'});
  };
  const create = () => {
    tracker.target(targets.CREATE).click();
    if (mayClaim(riskProfile)) goToTVG({screen: 'TVGScanner'});
  };
  const rows = {countOf, onPress: openBucket};

  return (
    <TitledPage
      title="TVG Claims"
      exit="menu"
      actions={<HelpContentHandler openModal={openHelp} />}>
      <SearchBarDummy placeholder="Enter Order ID / Claim ID / Order Item ID" onPress={search} />
      <RiskProfileBanner riskProfile={riskProfile} />
      <Page.Body loading={loading} error={!data && error} onRetry={renewAll}>
        <Page.Scroll
          refreshControl={<RefreshControl refreshing={counts.refetching} onRefresh={renewAll} />}
          contentContainerStyle={styles.content}>
          <RefreshFailure of={counts} />
          <BucketRows title="Claims raised by you" labels={sellerBuckets} {...rows} />
          <BucketRows title="Auto Approved Claims" labels={autoBuckets} {...rows} />
          <PressableRow
            justify="flex-start"
            spacing={8}
            onPress={() => void downloadReport()}
            style={styles.report}>
            <DownloadIcon color={OvColors.Blue} />
            <Text type={TextType.HEADER} color={OvColors.Blue} style={styles.words}>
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

export default withScreenTracking(ClaimsHome, tracker);

const styles = StyleSheet.create({
  // Clear of the button that stands over the list.
  content: {padding: 0, paddingBottom: 72},
  words: {flexShrink: 1},
  report: {minHeight: 56, paddingHorizontal: 12, backgroundColor: OvColors.White},
});
