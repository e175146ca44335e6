import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {LogoutDialog} from '@/shell/drawer';
import {useAppNavigator, useTabContext} from '@/shell/navigation';
import {Touchable} from '@/ui/layout';
import {reportPress} from '../cardTileTracker';
import {expandTile} from '../expandTile';
import {type LiveTile} from '../liveTiles';
import {viewOf} from '../ordersViews';
import {type CardCategory, type Features, type TileListItem} from '../records';
import {handleNavigationRedirect} from '../redirects';
import {ColumnTile} from './ColumnTile';
import {RowTile} from './RowTile';

interface TileProps {
  tile: LiveTile;
  subtype: TileListItem['subtype'];
  type: CardCategory;
  features: Features;
  /** The one that was pressed last. */
  isActive: boolean;
  isHorizontal: boolean;
  onPress: () => void;
}

export function Tile({tile, subtype, type, features, isActive, isHorizontal, onPress}: TileProps) {
  const [, actions] = useAppNavigator();
  const {setActiveView} = useTabContext();
  const [isLeaving, setLeaving] = useState(false);
  const {navigationPath, renderType, trackingData} = tile;
  const view = viewOf(tile);
  const leadsOut = navigationPath === 'logout';
  const expanded = expandTile(tile);
  // A text without anything to say: no empty button stays behind.
  if (subtype === 'row' && !tile.loading && expanded.content === '') return null;

  const press = () => {
    onPress();
    reportPress(trackingData);
    if (view) setActiveView(view);
    else if (leadsOut) setLeaving(true);
    else if (renderType !== 'renderComponent') handleNavigationRedirect(navigationPath, actions);
  };

  return (
    <>
      <Touchable
        role={view ? 'tab' : 'button'}
        aria-selected={view ? isActive : undefined}
        // Grey bars have no words of their own.
        aria-label={tile.loading ? 'Loading' : undefined}
        style={styles.tile}
        onPress={press}>
        {subtype === 'column' ? (
          <ColumnTile tile={expanded} type={type} features={features} />
        ) : (
          <RowTile
            tile={expanded}
            type={type}
            features={features}
            isActive={isActive}
            isHorizontal={isHorizontal}
          />
        )}
      </Touchable>
      {leadsOut && <LogoutDialog visible={isLeaving} onClose={() => setLeaving(false)} />}
    </>
  );
}

// A long name ends in an ellipsis instead of leaving the card.
const styles = StyleSheet.create({tile: {flexShrink: 1}});
