/*
 * Draws the kit's checkboxes, radio buttons, option items and ratings. The pieces are told their
 * state through props, so those meant for pressing sit in small wrappers that hold the state and
 * pass it back in. The others stay as they are drawn.
 */
import {useState} from 'react';
import {Ratings} from '../../buttons/Ratings';
import {Checkbox, CheckboxItem, RadioBtn} from '../../icons/Checkbox';
import {CheckboxOptionItem, RadioOptionItem} from '../../inputs/optionItems';
import {Row} from '../../layout/Row';
import {Sample} from '../Sample';

/**
 * The keys become the sample titles. Both components are drawn by the same code, so they must
 * accept the same props.
 */
const optionItems = {CheckboxOptionItem, RadioOptionItem};

/**
 * first is only the starting value: useState ignores it on later drawings, so each row moves on
 * independently from 0, 3 or 5.
 */
function RatingRow({first}: {first: number}) {
  const [rating, setRating] = useState(first);
  return (
    <Row>
      <Ratings rating={rating} onRatingsSelected={setRating} />
    </Row>
  );
}

function PressableItem() {
  const [selected, setSelected] = useState(false);
  return (
    <CheckboxItem
      label="Select all orders"
      selected={selected}
      onPress={() => setSelected(!selected)}
    />
  );
}

export const ChoicesPanel = () => (
  <>
    <Sample title="Checkbox and radio button: off, on" inRow>
      <Checkbox />
      <Checkbox selected />
      <RadioBtn />
      <RadioBtn selected />
    </Sample>
    <Sample title="CheckboxItem, to press">
      <PressableItem />
    </Sample>
    {Object.entries(optionItems).map(([name, Item]) => (
      <Sample key={name} title={`${name}: off, on, disabled`}>
        <Item
          title="Daily budget"
          description="Ends at midnight"
          isLast={false}
          onPress={() => {}}
        />
        <Item title="Total budget" selected isLast={false} onPress={() => {}} />
        <Item title="No budget" disabled onPress={() => {}} />
      </Sample>
    ))}
    <Sample title="Ratings 0, 3 and 5, to press">
      <RatingRow first={0} />
      <RatingRow first={3} />
      <RatingRow first={5} />
    </Sample>
  </>
);
