import {type ReactNode, useEffect} from 'react';
import {StyleSheet} from 'react-native';
import {cardTileTracker, type CardConfig, CardRenderer} from '@/kits/serverTiles';
import {AppNavigationBar, Page} from '@/ui/page';
import {type MenuQuery} from './requests';
import {useMenuCards} from './useMenuCards';

interface MenuProps {
  title: string;
  /** How reports call the menu. */
  name: string;
  query: MenuQuery;
  builtIn: readonly CardConfig[];
  footer?: ReactNode;
}

/** A screen of cards that the server lists. */
export function Menu({title, name, query, builtIn, footer}: MenuProps) {
  const cards = useMenuCards(query, builtIn);
  useEffect(() => cardTileTracker.target(`${name}:default:load`).plain(), [name]);

  return (
    <Page>
      <AppNavigationBar title={title} />
      <Page.Body loading={!cards}>
        <Page.Scroll contentContainerStyle={styles.cards}>
          <CardRenderer cardData={cards} ListFooterComponent={footer} />
        </Page.Scroll>
      </Page.Body>
    </Page>
  );
}

const styles = StyleSheet.create({cards: {padding: 0}});
