import {useAppNavigator} from '@/shell/navigation';
import {Failure} from '@/ui/display';
import {counted} from '@/ui/format';
import {Pagination} from '@/ui/lists';
import {Page} from '@/ui/page';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {PrioritySection} from './PrioritySection';
import {QuestionRow, RowDivider} from './QuestionRow';
import {SectionTitle} from './SectionTitle';
import {tracker} from './targets';
import {useOtherQuestions, usePriorityQuestions} from './useQuestionLists';

interface QuestionListsProps {
  status: string;
  count: number;
  hasPriority: boolean;
  hasTour: boolean;
}

interface Opened {
  osn: string;
  questionId?: string;
  isPriority: boolean;
}

const navigationValue = (status: string, isPriority: boolean) => {
  if (status === 'BOOKMARK') return 'BOOKMARKED';
  return status === 'ASSIGNED' && isPriority ? 'SBC_NUDGED' : 'LISTING_UNANSWERED';
};

/** The questions of one status: those that come first one by one, all others by product. */
export function QuestionLists({status, count, hasPriority, hasTour}: QuestionListsProps) {
  const [, {goToBuyerQNS}] = useAppNavigator();
  const priority = usePriorityQuestions(status, hasPriority);
  const others = useOtherQuestions(status);

  const open = ({osn, questionId, isPriority}: Opened) => {
    tracker.target(`${status}_${isPriority ? 'PRIORITY' : 'OTHER'}_List_Item`).click();
    goToBuyerQNS({
      screen: 'BuyerQnsDetail',
      params: {
        osn,
        questionId,
        isPriority,
        status,
        navigationVal: navigationValue(status, isPriority),
      },
    });
  };

  const header = hasPriority ? (
    <>
      <PrioritySection
        questions={priority}
        status={status}
        count={count}
        hasTour={hasTour}
        onOpen={({questionDetail: {id, productId}}) =>
          open({osn: productId ?? '', questionId: id, isPriority: true})
        }
      />
      <SectionTitle>Other Questions</SectionTitle>
    </>
  ) : null;

  return (
    <Pagination
      {...others}
      params={status}
      refreshOnMount
      keyExtractor={({answeredProductListInfo}) => answeredProductListInfo.productId}
      ListHeaderComponent={header}
      ErrorComponent={
        <Page.Scroll contentContainerStyle={{padding: 0}}>
          {header}
          <Failure
            error={others.request.error}
            action="Retry"
            onRetry={() => others.actions.refresh(status)}
          />
        </Page.Scroll>
      }
      ItemSeparatorComponent={RowDivider}
      renderItem={({item: {answeredProductListInfo, productInfo}}) => {
        const {productId: osn, answersCount = 0} = answeredProductListInfo;
        return (
          <QuestionRow product={productInfo} onPress={() => open({osn, isPriority: false})}>
            <Text color={OvColors.Blue} fontWeight="bold">
              {counted(answersCount, 'Question')}
            </Text>
          </QuestionRow>
        );
      }}
    />
  );
}
