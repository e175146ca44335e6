/*
 * Draws the widgets the server names in `cards`, as far as `places.widgets` knows them and their
 * flags allow. `useDrawn` decides which of them are drawn by now, and each drawn one reports its
 * state back through `WidgetPlace`. Those reports let `useDrawn` go on to the next widgets and
 * decide what stands at the end once all are drawn.
 */
import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDCSConfig} from '@/runtime/remote';
import {PressableText} from '@/ui/text';
import {type Theme, useTheme} from '@/ui/theme';
import {WidgetPlace, type WidgetState} from '../frame/WidgetPlace';
import {places} from '../places';
import {type HomepageWidget} from '../requests.types';
import {Piece} from './Piece';
import {useDrawn} from './useDrawn';

interface DashboardTabsProps {
  cards: readonly HomepageWidget[];
  /** The seller was further down before, and is taken there again. */
  isReturning?: boolean;
  onScrollToTop?: () => void;
  /** Stands there when no widget could be had. */
  failure?: ReactNode;
}

/** The widgets in the server's order. This version of the app may not know them all. */
export function DashboardTabs({
  cards,
  isReturning = false,
  onScrollToTop,
  failure,
}: DashboardTabsProps) {
  const flags = useDCSConfig();
  const [{theme, style}] = useTheme(styles);
  // An unknown key falls back to `{}` and drops out. A widget without `isShown` stays, since only
  // an explicit `false` hides it.
  const shown = cards.flatMap(({key}) => {
    const {Widget, isShown} = places.widgets[key] ?? {};
    return Widget && isShown?.(flags) !== false ? {key, Widget} : [];
  });
  const [{drawn, isComplete}, {goOn}] = useDrawn(
    shown.map(({key}) => key),
    {atOnce: isReturning},
  );
  const [states, setStates] = useState<Record<string, WidgetState>>({});
  // A failed or empty widget also lets the others go on, so a broken first one does not hold them
  // back.
  const onState = (name: string, state: WidgetState) => {
    if (state !== 'loading') goOn();
    // Returning the same object for an unchanged state spares a new drawing.
    setStates(known => (known[name] === state ? known : {...known, [name]: state}));
  };
  const known = shown.map(({key}) => states[key]);
  // With no widgets at all this is true as well; `failure` then still stays away, as it needs at
  // least one failed widget.
  const isBare = !known.includes('shown') && !known.includes('loading');
  const end = isBare ? (
    known.includes('failed') && failure
  ) : (
    <PressableText
      color={theme.core.primary}
      touchableStyle={style.scrollToTop}
      onPress={onScrollToTop}>
      Scroll To Top
    </PressableText>
  );
  return (
    <>
      {shown
        .filter(({key}) => drawn.includes(key))
        .map(({key, Widget}) => (
          <WidgetPlace key={key} value={{name: key, onState}}>
            <View style={key === cards.at(-1)?.key && style.last}>
              <Piece of={Widget} />
            </View>
          </WidgetPlace>
        ))}
      {isComplete && end}
    </>
  );
}

const styles = ({core}: Theme) =>
  StyleSheet.create({
    last: {backgroundColor: core.white, paddingBottom: 12},
    // The last words stay above the tab bar.
    scrollToTop: {alignSelf: 'center', paddingVertical: 16, marginBottom: 85},
  });
