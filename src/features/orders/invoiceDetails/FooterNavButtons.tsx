import {StyleSheet} from 'react-native';
import {Button} from '@/ui/buttons';
import {createIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';

const arrow = (name: string, path: string) =>
  createIcon(name, {path, size: 18, fill: ({theme}) => theme.core.primary});

const ArrowLeft = arrow('ArrowLeft', 'M20 11H7.83l5.59-5.59L12 4l-8 8 8 8 1.41-1.41L7.83 13H20z');
const ArrowRight = arrow('ArrowRight', 'M12 4l-1.41 1.41L16.17 11H4v2h12.17l-5.58 5.59L12 20l8-8z');

interface FooterNavButtonsProps {
  isFirstStep: boolean;
  isLastStep: boolean;
  isFormValid: boolean;
  isPacked: boolean;
  /** Something that the next step needs is still on its way. */
  busy: boolean;
  onPrevious: () => void;
  onForward: () => void;
}

/** The way through the steps; the last one creates the label. */
export function FooterNavButtons({
  isFirstStep,
  isLastStep,
  isFormValid,
  isPacked,
  busy,
  onPrevious,
  onForward,
}: FooterNavButtonsProps) {
  return (
    <Row spacing={10} style={styles.footer}>
      {!isFirstStep && (
        <Button
          variant="outline"
          LeftIcon={<ArrowLeft style={styles.leftIcon} />}
          style={styles.button}
          onPress={onPrevious}>
          Previous
        </Button>
      )}
      <Button
        variant={isLastStep ? 'contained' : 'outline'}
        RightIcon={!isLastStep && <ArrowRight style={styles.rightIcon} />}
        disabled={!isFormValid}
        loading={busy}
        style={styles.button}
        onPress={onForward}>
        {!isLastStep ? 'Next' : isPacked ? 'Label Created' : 'Create Label'}
      </Button>
    </Row>
  );
}

const styles = StyleSheet.create({
  footer: {marginVertical: 12},
  button: {flex: 1, borderRadius: 8},
  leftIcon: {marginRight: 10},
  rightIcon: {marginLeft: 10},
});
