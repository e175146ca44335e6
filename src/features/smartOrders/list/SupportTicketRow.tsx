import {StyleSheet} from 'react-native';
import {openSupport} from '@/shell/menu';
import {DottedDivider} from '@/ui/display';
import {createIcon} from '@/ui/icons';
import {PressableRow} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type TutorialStep, withTutorialView} from '@/ui/tutorial';
import {targets, tracker} from './targets';

const SupportIcon = createIcon('SupportIcon', {
  path: 'M12 1a9 9 0 0 0-9 9v7a3 3 0 0 0 3 3h3v-8H5v-2a7 7 0 0 1 14 0v2h-4v8h4v1h-7v2h6a3 3 0 0 0 3-3V10a9 9 0 0 0-9-9z',
  fill: ({color}) => color || OvColors.Blue,
});

const Step = withTutorialView(PressableRow);

interface SupportTicketRowProps {
  hasDivider: boolean;
  tutorialStep?: TutorialStep;
}

/** Leads to the people who can help with an order. */
export const SupportTicketRow = ({hasDivider, tutorialStep}: SupportTicketRowProps) => (
  <>
    {hasDivider && <DottedDivider style={styles.divider} />}
    <Step
      tutorialStep={tutorialStep}
      spacing={8}
      style={styles.row}
      onPress={() => {
        tracker.target(targets.Open_Support).click();
        openSupport();
      }}>
      <SupportIcon size={20} />
      <Text color={OvColors.Blue} fontWeight="600">
        RAISE SUPPORT TICKET
      </Text>
    </Step>
  </>
);

const styles = StyleSheet.create({
  divider: {marginTop: 8},
  row: {minHeight: 44},
});
