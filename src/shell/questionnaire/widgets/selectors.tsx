/*
 * Builds three kinds of option lists from one factory: checkboxes, checkboxes with a radio as the
 * last row, and radios. A press goes through choose and typing goes through type; both end in
 * change, which stores the choice with the text and reports the answer and whether it is complete.
 * Choice and text are component state, taken from the answer when the widget mounts, so a later
 * change of that prop alone is not picked up.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {CheckboxOptionItem, Input, RadioOptionItem} from '@/ui/inputs';
import {Column} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {type QuestionOption} from '../requests.types';
import {type AnswerWidgetProps} from './AnswerWidgetProps';

interface SelectorKind {
  /** Options that exclude all others. */
  radios: 'none' | 'last' | 'all';
  caption?: string;
  /** The hint in the text box, where the question takes a text. */
  placeholder: string;
}

/**
 * Options to choose from. A text explains the last of them, and then it must be given; but where the
 * last one is a radio below checkboxes, the text is one more answer beside them.
 */
function createSelector(name: string, {radios, caption, placeholder}: SelectorKind) {
  const isTextApart = radios === 'last';

  function Selector({question, answer, onAnswer}: AnswerWidgetProps) {
    const options = question.options ?? [];
    // Holds the option objects themselves, and they are compared by identity: a choice is
    // recognised only while the question keeps the same objects.
    const [chosen, setChosen] = useState<readonly QuestionOption[]>(() =>
      options.filter(({id}) => answer.optionIds?.includes(id)),
    );
    const [text, setText] = useState(answer.text ?? '');
    const last = options[options.length - 1];
    const takesText = /withtext/i.test(question.optionType ?? '');

    const isRadio = (option: QuestionOption) =>
      radios === 'all' || (isTextApart && option === last);
    // Takes the choice as an argument, since change has to ask about the new one before the state
    // has caught up.
    const hasTextBox = (chosen: readonly QuestionOption[]) =>
      takesText && (isTextApart || chosen.includes(last));

    const change = (chosen: readonly QuestionOption[], text: string) => {
      setChosen(chosen);
      setText(text);
      // Filtering the options, not the choice, gives the ids in the question's order: pressing b
      // and then a reports a, b.
      const optionIds = options.filter(option => chosen.includes(option)).map(({id}) => id);
      // A text whose box has gone stays in the state but out of the answer: after "other" is
      // ticked, explained and unticked again, only the remaining ids are reported.
      const said = hasTextBox(chosen) && text ? {text} : {};
      // Only a text that explains the last option is required; beside checkboxes with a radio it
      // may stay empty.
      const isTextMissing = hasTextBox(chosen) && !isTextApart && !text;
      onAnswer({optionIds, ...said}, optionIds.length > 0 && !isTextMissing);
    };

    const choose = (option: QuestionOption) => {
      // A radio replaces the whole choice. Where the text is an answer of its own, it is excluded
      // like the checkboxes and cleared; otherwise it is kept, and is there again when the seller
      // returns to the last option.
      if (isRadio(option)) return change([option], isTextApart ? '' : text);
      // Ticking a checkbox takes a chosen radio away: "other" and then "a" leaves only a. Pressing
      // a ticked checkbox leaves just the others.
      const others = chosen.filter(other => other !== option && !isRadio(other));
      change(chosen.includes(option) ? others : [...others, option], text);
    };

    // Typing beside the checkboxes also takes a chosen radio away. That can leave no option at
    // all, and then the answer is incomplete until a box is ticked.
    const type = (text: string) =>
      change(isTextApart ? chosen.filter(option => !isRadio(option)) : chosen, text);

    return (
      <Column spacing={12} style={styles.selector}>
        {caption && <Text type={TextType.CAPTION}>{caption}</Text>}
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.list}>
          {options.map(option => {
            const Item = isRadio(option) ? RadioOptionItem : CheckboxOptionItem;
            return (
              <Item
                key={option.id}
                touchableStyle={isRadio(option) ? styles.radio : styles.checkbox}
                title={option.statement}
                selected={chosen.includes(option)}
                onPress={() => choose(option)}
              />
            );
          })}
        </ScrollView>
        {hasTextBox(chosen) && (
          <Input
            accessibilityLabel={placeholder}
            placeholder={placeholder}
            value={text}
            onChangeText={type}
          />
        )}
      </Column>
    );
  }
  Selector.displayName = name;
  return Selector;
}

const severalAllowed = 'You can select multiple options';
const notListed = 'Option not listed? Please specify.';

export const CheckBoxSelector = createSelector('CheckBoxSelector', {
  radios: 'none',
  caption: severalAllowed,
  placeholder: 'Others? Please specify.',
});

export const CheckBoxRadioSelector = createSelector('CheckBoxRadioSelector', {
  radios: 'last',
  caption: severalAllowed,
  placeholder: notListed,
});

export const OptionSelector = createSelector('OptionSelector', {
  radios: 'all',
  placeholder: notListed,
});

const styles = StyleSheet.create({
  selector: {flexShrink: 1},
  list: {flexGrow: 0, maxHeight: 600},
  // The two kinds of rows have paddings of their own, and are to stand in one line.
  checkbox: {paddingVertical: 12},
  radio: {marginHorizontal: -12},
});
