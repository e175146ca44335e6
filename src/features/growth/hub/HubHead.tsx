import {StyleSheet} from 'react-native';
import {growthTargets, zentiqTargets} from '@/kits/recommendations';
import {Column, SideBySide, Touchable} from '@/ui/layout';
import {Text} from '@/ui/text';
import {orvantaPalette as palette, OvColors} from '@/ui/theme';
import {Nudge} from '../nudge/Nudge';
import {WeeklyReport} from '../weeklyReport/WeeklyReport';
import {MAIN_TAB_LIST, type MainTab} from './mainTabs';

interface HubHeadProps {
  chosen: MainTab;
  onChoose: (tab: MainTab) => void;
}

/** An offer, the week so far, and the two parts of the hub to choose from. */
export const HubHead = ({chosen, onChoose}: HubHeadProps) => (
  <>
    <Nudge />
    <Column spacing={16} style={styles.head}>
      <WeeklyReport />
      <SideBySide room={130} spacing={12} role="tablist" style={styles.tiles}>
        {MAIN_TAB_LIST.map(({key, title}) => {
          const isChosen = key === chosen;
          return (
            <Touchable
              key={key}
              role="tab"
              aria-selected={isChosen}
              style={[styles.tile, isChosen && styles.chosenTile]}
              onPress={() => {
                zentiqTargets.target(growthTargets.mainTabs).click();
                onChoose(key);
              }}>
              <Text fontWeight={isChosen ? 'bold' : undefined} style={styles.title}>
                {title}
              </Text>
            </Touchable>
          );
        })}
      </SideBySide>
    </Column>
  </>
);

const styles = StyleSheet.create({
  head: {
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
    backgroundColor: OvColors.White,
  },
  tiles: {paddingHorizontal: 12},
  tile: {
    flexGrow: 1,
    minHeight: 65,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: OvColors.InnerBorder,
  },
  chosenTile: {borderColor: palette.BLUE_DARK},
  title: {textAlign: 'center'},
});
