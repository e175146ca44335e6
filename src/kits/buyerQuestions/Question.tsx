import {Star, StarBorder} from '@/ui/icons';
import {Flex, type PressProps, Row, WithPress} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type TutorialStep, withTutorialView} from '@/ui/tutorial';

interface FlagProps extends Pick<PressProps, 'onPress'> {
  flagged: boolean;
}

/** The star of a question that the seller wants to find again. */
export const Flag = withTutorialView(({flagged, onPress}: FlagProps) => {
  const Icon = flagged ? Star : StarBorder;
  return (
    <Icon
      accessibilityLabel={flagged ? 'Remove the bookmark' : 'Bookmark the question'}
      onPress={onPress}
    />
  );
});

interface QuestionProps {
  text?: string | null;
  /** Without it there is no star. */
  flagged?: boolean;
  onFlag?: () => void;
  flagStep?: TutorialStep;
}

const QuestionRow = ({text, flagged, onFlag, flagStep}: QuestionProps) => (
  <Row justify="space-between" spacing={8}>
    <Flex>
      <Text color={OvColors.Black}>{text}</Text>
    </Flex>
    {flagged !== undefined && <Flag flagged={flagged} onPress={onFlag} tutorialStep={flagStep} />}
  </Row>
);
QuestionRow.displayName = 'Question';

/** What a buyer asks. */
export const Question = WithPress(QuestionRow);
