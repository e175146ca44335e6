/*
 * Shows a filter's options as a wrapping row of radio buttons, with a toggle when there are more
 * than four. The choice itself is kept in `useFilteredWidget`; only the folding is local. A press
 * calls `onChoose`, after which `chosen` and `isBusy` come back changed through the `filter` prop.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Loader} from '@/ui/display';
import {cardStyles, Row, slopFor, Touchable} from '@/ui/layout';
import {PressableText, Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type FilterControl} from './useFilteredWidget';

/** More options than these show at a press. */
const FOLDED = 4;

/** A button for each option of a filter. */
export function FilterButtons({filter}: {filter: FilterControl}) {
  const {options, chosen, isBusy, onChoose} = filter;
  const [isFolded, setFolded] = useState(true);
  // Six options leave 2, shown as "+2 more"; four or fewer leave 0 or less, and no toggle.
  const more = options.length - FOLDED;
  // `onChoose` is missing when the filter has no key or options, or the widget no path. This
  // return has to stay below `useState`, as hooks must run on every render.
  if (!onChoose) return null;
  return (
    <Row role="radiogroup" aria-label="SHOW" wrap="wrap" spacing={8} style={styles.buttons}>
      <Text type={TextType.SUBHEAD} fontWeight="bold">
        SHOW
      </Text>
      {(isFolded ? options.slice(0, FOLDED) : options).map(
        ({display_name: name, query_param_value: value}, index) => {
          // `chosen` prefers a choice not yet answered, so a pressed button is coloured at once
          // and carries the loader.
          const isChosen = value === chosen;
          return (
            <Touchable
              key={index}
              role="radio"
              aria-checked={isChosen}
              hitSlop={slopFor(36)}
              onPress={() => onChoose(value ?? '')}
              style={[styles.button, isChosen && styles.chosen]}>
              {isChosen && isBusy && <Loader size="small" color={OvColors.White} />}
              <Text type={TextType.SUBHEAD} color={isChosen ? OvColors.White : OvColors.Black}>
                {name}
              </Text>
            </Touchable>
          );
        },
      )}
      {more > 0 && (
        <PressableText
          fontWeight="bold"
          color={OvColors.Blue}
          onPress={() => setFolded(!isFolded)}
          style={styles.toggle}>
          {isFolded ? ` +${more} more` : ' - show less'}
        </PressableText>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  buttons: {padding: 12},
  button: {
    ...cardStyles.cardShadow,
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: '#FAFAFA',
  },
  chosen: {backgroundColor: OvColors.Blue},
  toggle: {minHeight: 36, lineHeight: 36},
});
