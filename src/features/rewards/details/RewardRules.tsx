import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {type ReplyOf} from '@/runtime/graphql';
import {Expandable} from '@/ui/display';
import {Chevron} from '@/ui/icons';
import {Column, Flex, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors, useTheme} from '@/ui/theme';
import {type GET_REWARD_ADDITIONAL_DETAILS} from './requests';
import {type RewardDetails} from './requests.types';

export type AdditionalDetails = NonNullable<
  ReplyOf<typeof GET_REWARD_ADDITIONAL_DETAILS>['rewards_getRewardsAdditionalDetails']
>;

interface RewardRulesProps {
  reward: RewardDetails;
  questions: AdditionalDetails['faq'] | undefined;
}

/** What earns a reward, how it is paid, and what sellers ask about it. */
export function RewardRules({reward, questions}: RewardRulesProps) {
  const [{theme}] = useTheme();
  return (
    <Column spacing={16} style={styles.rules}>
      <Points
        title="Criteria to get the reward"
        points={reward.reward_criteria?.criteria_list}
        style={{backgroundColor: theme.container.selectedBackground}}
      />
      <Points title="Payout Terms" points={reward.payout_terms} style={styles.bordered} />
      {questions?.length ? <Questions questions={questions} /> : null}
    </Column>
  );
}

interface PointsProps {
  title: string;
  points: readonly {text: string | null}[] | null | undefined;
  style: object;
}

const Points = ({title, points, style}: PointsProps) =>
  points?.length ? (
    <Column spacing={8} style={[styles.box, style]}>
      <Text fontWeight="500">{title}</Text>
      {points.map(({text}, index) => (
        <Row key={index} align="flex-start" spacing={8}>
          <Text type={TextType.CAPTION}>•</Text>
          <Flex>
            <Text type={TextType.CAPTION}>{text}</Text>
          </Flex>
        </Row>
      ))}
    </Column>
  ) : null;

const Questions = ({questions}: {questions: NonNullable<AdditionalDetails['faq']>}) => (
  <Column style={[styles.box, styles.bordered]}>
    <Text fontWeight="500">FAQs</Text>
    <Expandable.ListHandler type="MULTIPLE">
      {({isExpanded, onExpand}): ReactNode =>
        questions.map(({question, answer}, index) => (
          <Expandable key={index} shouldExpand={isExpanded(index)} onExpand={() => onExpand(index)}>
            <Expandable.Header>
              <Row justify="space-between" spacing={8} style={styles.question}>
                <Flex>
                  <Text type={TextType.CAPTION}>{question}</Text>
                </Flex>
                <Chevron isOpen={isExpanded(index)} size={16} />
              </Row>
            </Expandable.Header>
            <Expandable.Body>
              <Text type={TextType.CAPTION} style={styles.answer}>
                {answer}
              </Text>
            </Expandable.Body>
          </Expandable>
        ))
      }
    </Expandable.ListHandler>
  </Column>
);

const styles = StyleSheet.create({
  rules: {padding: 12},
  box: {padding: 12, borderRadius: 8},
  bordered: {borderWidth: 1, borderColor: OvColors.Gray2, backgroundColor: OvColors.White},
  question: {minHeight: 44, borderBottomWidth: 1, borderBottomColor: OvColors.GrayLight},
  answer: {paddingVertical: 8},
});
