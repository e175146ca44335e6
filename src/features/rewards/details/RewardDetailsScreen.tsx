import {useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {type RewardsScreens, type ScreenProps} from '@/routes';
import {Button} from '@/ui/buttons';
import {RenderHTML} from '@/ui/html';
import {Row} from '@/ui/layout';
import {ModalWrapper} from '@/ui/overlays';
import {TitledPage} from '@/ui/page';
import {RewardView} from './RewardView';
import {useJoin} from './useJoin';
import {useReward} from './useReward';

const TERMS = 'Terms & Condition';

function Details({rewardId}: {rewardId: string}) {
  const {reward, common, request} = useReward(rewardId);
  const {busy, run: join} = useJoin(rewardId);
  const [areTermsOpen, setTermsOpen] = useState(false);
  const canJoin = reward?.reward_summary?.optin_status === 'CREATED';
  return (
    <TitledPage
      title={`Details: ${reward?.id ?? ''}`}
      request={request}
      foot={
        <Row wrap="wrap" justify="space-between" style={styles.foot}>
          <Button variant="text" onPress={() => setTermsOpen(true)} style={styles.button}>
            {TERMS}
          </Button>
          {canJoin && (
            <Button size="lg" loading={busy} onPress={() => void join()} style={styles.button}>
              Join Now
            </Button>
          )}
        </Row>
      }>
      {reward && <RewardView reward={reward} questions={common?.faq} />}
      <ModalWrapper
        headerTitle={TERMS}
        visible={areTermsOpen}
        onDismiss={() => setTermsOpen(false)}>
        <ScrollView contentContainerStyle={styles.terms}>
          <RenderHTML html={common?.tnc ?? ''} />
        </ScrollView>
      </ModalWrapper>
    </TitledPage>
  );
}

/** What a reward asks and gives, how far the seller has come, and the way to join it. */
export default function RewardDetailsScreen({route}: ScreenProps<RewardsScreens['RewardsDetail']>) {
  const {rewardId = ''} = route.params ?? {};
  return <Details key={rewardId} rewardId={rewardId} />;
}

const styles = StyleSheet.create({
  foot: {paddingHorizontal: 8},
  button: {minHeight: 44, justifyContent: 'center'},
  terms: {padding: 16},
});
