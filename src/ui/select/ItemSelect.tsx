import {type ComponentType} from 'react';
import {StyleSheet} from 'react-native';
import {tabsGrey} from '../icons/createIcon';
import {ChevronDown} from '../icons/glyphs';
import {PressableRow} from '../layout/Row';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';
import type {TutorialStep} from '../tutorial/tour';
import {withTutorialView} from '../tutorial/TutorialView';
import {choose} from './choose';
import {type SelectOption} from './SelectDrawer';

/** With more options than this, the seller can search. */
const SHORT_LIST = 5;

interface ItemSelectProps<Option> {
  /** What the seller is asked. */
  title: string;
  options: Option[];
  value?: Option;
  onChange: (option: Option) => void;
  LeftContextIcon?: ComponentType<{color?: string; size?: number}>;
  /** What the chosen option is, for a screen reader. */
  accessibilityLabel?: string;
  onOpen?: () => void;
  onCancel?: () => void;
  /** Takes part in the screen's tour while there is something to choose. */
  tutorialStep?: TutorialStep;
}

/** A pill that shows what the screen is about. With more than one option it lets the seller change it. */
export function ItemSelect<Option extends SelectOption>({
  title,
  options,
  value,
  onChange,
  LeftContextIcon,
  accessibilityLabel = 'selected item',
  onOpen,
  onCancel,
  tutorialStep,
}: ItemSelectProps<Option>) {
  const hasChoice = options.length > 1;
  const change = async () => {
    onOpen?.();
    const searchable = options.length > SHORT_LIST;
    const chosen = await choose({title, options, value, searchable});
    if (chosen) onChange(chosen);
    else onCancel?.();
  };
  return (
    <Pill
      aria-label={[value?.label, accessibilityLabel].filter(Boolean).join(', ')}
      hitSlop={4}
      onPress={hasChoice ? () => void change() : undefined}
      tutorialStep={hasChoice ? tutorialStep : undefined}
      spacing={8}
      touchableStyle={styles.besideOthers}
      style={[styles.besideOthers, styles.pill]}>
      {LeftContextIcon && <LeftContextIcon size={20} color={tabsGrey} />}
      <Text color={OvColors.Black} numberOfLines={1} style={styles.label}>
        {value?.label}
      </Text>
      {hasChoice && <ChevronDown size={16} color={tabsGrey} />}
    </Pill>
  );
}

const Pill = withTutorialView(PressableRow);

const styles = StyleSheet.create({
  /** Else a long name would push the arrow off the screen. */
  besideOthers: {flexShrink: 1},
  pill: {
    minHeight: 36,
    minWidth: 196,
    maxWidth: '100%',
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: OvColors.White,
  },
  // On phones a label that grows would make a pill of its own width as wide as the screen.
  label: {flexShrink: 1, marginRight: 'auto'},
});
