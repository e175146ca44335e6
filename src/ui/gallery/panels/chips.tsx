import {useState} from 'react';
import {Chips} from '../../display/Chips';
import {ChipsFilter} from '../../display/ChipsFilter';
import {ChoiceChips} from '../../display/ChoiceChips';
import {NumberBadge} from '../../display/NumberBadge';
import {ISSUE_STATUS, StatusBadge} from '../../display/StatusBadge';
import {StatusBullet, StatusType} from '../../display/StatusBullet';
import {CalendarIcon} from '../../icons/glyphs';
import {Sample} from '../Sample';

const states = ['Active', 'Inactive', 'Blocked', 'Archived', 'Ready for activation'];
const statuses = [
  ISSUE_STATUS.SUCCESS,
  ISSUE_STATUS.WARN,
  ISSUE_STATUS.FAILURE,
  ISSUE_STATUS.INFO,
] as const;

function ToggledChip() {
  const [selected, setSelected] = useState(false);
  return (
    <Chips
      label="To press"
      variant="filter"
      selected={selected}
      onPress={() => setSelected(!selected)}
    />
  );
}

export function ChipsPanel() {
  const [chosen, setChosen] = useState(0);
  const options = states.map((label, index) => ({
    label,
    selected: index === chosen,
    count: index * 12,
  }));
  const choose = (_option: object, index: number) => setChosen(index);
  return (
    <>
      <Sample title="Chips: off, on, count 0, count 12, icon" inRow>
        <Chips label="Off" variant="filter" />
        <Chips label="On" variant="filter" selected />
        <Chips label="None" count={0} />
        <Chips label="Twelve" count={12} selected />
        <Chips label="Today" Icon={<CalendarIcon size={20} />} />
        <ToggledChip />
      </Sample>
      <Sample title="ChoiceChips: off, on" inRow>
        <ChoiceChips text="Prepaid" />
        <ChoiceChips text="Cash on delivery" selected />
      </Sample>
      <Sample title="ChipsFilter: to tick, in a bar, on several lines, loading">
        <ChipsFilter variant="filter" options={options} onChange={choose} />
        <ChipsFilter inBar options={options} onChange={choose} />
        <ChipsFilter inBar wraps options={options} onChange={choose} />
        <ChipsFilter options={options} onChange={choose} loading />
      </Sample>
      <Sample title="StatusBadge" inRow>
        {statuses.map(status => (
          <StatusBadge key={status} type={status}>
            {ISSUE_STATUS[status]}
          </StatusBadge>
        ))}
      </Sample>
      <Sample title="NumberBadge: default, warn" inRow>
        <NumberBadge>12</NumberBadge>
        <NumberBadge type="warn">3</NumberBadge>
      </Sample>
      <Sample title="StatusBullet" inRow>
        <StatusBullet>
          <StatusBullet.Icon>
            <CalendarIcon size={16} />
          </StatusBullet.Icon>
          <StatusBullet.Text status={StatusType.SUCCESS}>Paid on 3 March</StatusBullet.Text>
        </StatusBullet>
      </Sample>
    </>
  );
}
