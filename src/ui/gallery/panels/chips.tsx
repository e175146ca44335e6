/*
 * Draws the kit's chips, filter rows, badges and bullets. The filter rows share one chosen index,
 * so a press in one of them moves the mark in the others as well. Each drawing builds the list of
 * options anew from that index, and the rows report a press by index. The loading row gets the
 * same list, but its handler does nothing.
 */
import {useState} from 'react';
import {ChipsFilter, FilterChips} from '../../display/chipRows';
import {Chips} from '../../display/Chips';
import {ChoiceChips} from '../../display/ChoiceChips';
import {NumberBadge} from '../../display/NumberBadge';
import {ISSUE_STATUS, StatusBadge} from '../../display/StatusBadge';
import {StatusBullet, StatusType} from '../../display/StatusBullet';
import {CalendarIcon} from '../../icons/glyphs';
import {Sample} from '../Sample';

/**
 * The position in this list identifies the chosen chip and also sets its count, so a new order
 * changes both.
 */
const states = ['Active', 'Inactive', 'Blocked', 'Archived', 'Ready for activation'];
/**
 * Each value is looked up in ISSUE_STATUS once more for the text of its badge, so it has to be a
 * key there too.
 */
const statuses = [
  ISSUE_STATUS.SUCCESS,
  ISSUE_STATUS.WARN,
  ISSUE_STATUS.FAILURE,
  ISSUE_STATUS.INFO,
] as const;

/**
 * Keeps its own state, so pressing this chip leaves the panel's chosen index alone.
 */
function ToggledChip() {
  const [selected, setSelected] = useState(false);
  return <Chips label="To press" selected={selected} onPress={() => setSelected(!selected)} />;
}

export function ChipsPanel() {
  // An index into states, so Active is marked at first.
  const [chosen, setChosen] = useState(0);
  // One list serves both kinds of filter row, with the count at the top level and again under
  // data. It is 12 times the index: Active has 0, which shows an empty count, and Blocked has 24.
  // Just one option is selected, the one at the chosen index.
  const options = states.map((label, index) => ({
    label,
    selected: index === chosen,
    count: index * 12,
    data: {count: index * 12},
  }));
  return (
    <>
      <Sample title="Chips: off, on, count 0, count 12, icon" inRow>
        <Chips label="Off" />
        <Chips label="On" selected />
        <Chips label="None" count={0} variant="choice" />
        <Chips label="Twelve" count={12} selected variant="choice" />
        <Chips label="Today" Icon={<CalendarIcon size={20} />} variant="choice" />
        <ToggledChip />
      </Sample>
      <Sample title="ChoiceChips: off, on" inRow>
        <ChoiceChips text="Prepaid" />
        <ChoiceChips text="Cash on delivery" selected />
      </Sample>
      <Sample title="FilterChips: scrolling, wrapped">
        <FilterChips filterChips={{items: options}} onChipPress={({index}) => setChosen(index)} />
        <FilterChips
          type="wrap"
          filterChips={{items: options}}
          onChipPress={({index}) => setChosen(index)}
        />
      </Sample>
      <Sample title="ChipsFilter: usual, loading">
        <ChipsFilter options={options} onChange={(_, index) => setChosen(index)} />
        <ChipsFilter options={options} onChange={() => {}} loading />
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
