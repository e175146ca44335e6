import {StyleSheet, View} from 'react-native';
import {useDCSConfig} from '@/runtime/remote';
import {type Theme, useTheme} from '@/ui/theme';
import {places, type Places} from '../places';
import {type HomepageWidget} from '../requests.types';
import {Piece} from './Piece';

interface DashboardTabsProps {
  cards: readonly HomepageWidget[];
  components?: Places['widgets'];
}

/** The widgets in the server's order. This version of the app may not know them all. */
export function DashboardTabs({cards, components = places.widgets}: DashboardTabsProps) {
  const flags = useDCSConfig();
  const [{style}] = useTheme(styles);
  return cards.map(({key}, position) => {
    const {Widget, isShown} = components[key] ?? {};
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
