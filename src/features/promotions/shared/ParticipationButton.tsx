import {StyleSheet} from 'react-native';
import {useDCSConfig} from '@/runtime/remote';
import {Button} from '@/ui/buttons';
import {nextStep, type Participation, type Step} from './participation';

const labels: Record<Step, string> = {
  optIn: 'Opt-in into all Listings',
  reOptIn: 'Re Opt-in into all Listings',
  optOut: 'Opt-out',
};

/** The seller's next step in an offer, if there is one. */
export function useNextStep(offer: Participation | null | undefined): Step | undefined {
  const {enableOptinFeature = false} = useDCSConfig();
  return offer ? nextStep(offer, enableOptinFeature) : undefined;
}

interface ParticipationButtonProps {
  step: Step;
  /** Of listings that would join. */
  count?: number | null;
  /** The request that the button sends is on its way. */
  busy?: boolean;
  onPress: () => void;
}

/** None is a strong button: a phone can't join an offer, only say where that is done. */
export const ParticipationButton = ({step, count, busy, onPress}: ParticipationButtonProps) => (
  <Button variant="outline" loading={busy} onPress={onPress} style={styles.button}>
    {labels[step] + (step === 'optIn' && count != null ? ` (${count})` : '')}
  </Button>
);

const styles = StyleSheet.create({
  button: {
    flexShrink: 1,
    minWidth: '50%',
    maxWidth: '90%',
    minHeight: 44,
    justifyContent: 'center',
    alignSelf: 'center',
  },
});
