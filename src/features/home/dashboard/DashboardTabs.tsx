import {StyleSheet, View} from 'react-native';
import {useDCSConfig} from '@/runtime/remote';
import {type Theme, useTheme} from '@/ui/theme';
import {places} from '../places';
import {type HomepageWidget} from '../requests.types';
import {Piece} from './Piece';

/** The widgets in the server's order. This version of the app may not know them all. */
export function DashboardTabs({cards}: {cards: readonly HomepageWidget[]}) {
  const flags = useDCSConfig();
  const [{style}] = useTheme(styles);
  return cards.map(({key}, position) => {
    const {Widget, isShown} = places.widgets[key] ?? {};
    if (!Widget || isShown?.(flags) === false) return null;
    return (
      <View key={key} style={position === cards.length - 1 && style.last}>
        <Piece of={Widget} />
      </View>
    );
  });
}

const styles = ({core}: Theme) =>
  StyleSheet.create({last: {backgroundColor: core.white, paddingBottom: 12}});
