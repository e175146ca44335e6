import {useStore} from '@/runtime/storage';
import {sortByOrder, useChosen} from '@/runtime/util';
import {FilterChips} from '@/ui/display';
import {Flex} from '@/ui/layout';
import {EmptyList} from '@/ui/lists';
import {leftSinceCount} from '../shared/lists';
import {QuestionLists} from './QuestionLists';
import {type QuestionType} from './requests';
import {tracker} from './targets';

interface QuestionsTabProps {
  type: QuestionType;
  /** The screen's tour points at things in this tab. */
  hasTour: boolean;
}

const capitalised = (text = '') => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

/** One kind of questions. The chips choose how far their answers have come. */
export function QuestionsTab({type, hasTour}: QuestionsTabProps) {
  const filters = sortByOrder(type.sellerBuyersQuestionList);
  const [chosen, choose] = useChosen(filters.map(({key}) => key));
  const left = Object.values(useStore(leftSinceCount));
  const filter = filters.find(({key}) => key === chosen);
  if (!filter) return <EmptyList />;

  const chips = filters.map(({key, value, count}) => ({
    label: capitalised(value ?? ''),
    selected: key === chosen,
    data: {count: (count ?? 0) - left.filter(status => status === key).length},
  }));
  return (
    <Flex>
      {chips.length > 1 && (
        <FilterChips
          filterChips={{items: chips}}
          onChipPress={({index, selectedLabel}) => {
            tracker.target(`Quick_Filter_${selectedLabel}`).click();
            choose(filters[index].key);
          }}
        />
      )}
      <QuestionLists
        key={filter.key}
        status={filter.key}
        count={filter.count ?? 0}
        hasPriority={type.priorityEnabled ?? true}
        hasTour={hasTour}
      />
    </Flex>
  );
}
