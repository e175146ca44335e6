import {type ReactNode, useEffect} from 'react';
import {StyleSheet} from 'react-native';
import {cardTileTracker, type CardConfig, CardRenderer} from '@/kits/serverTiles';
import {useGQLQuery} from '@/runtime/graphql';
import {AppNavigationBar, Page} from '@/ui/page';
import {type MenuQuery} from './requests';

interface MenuProps {
  title: string;
  /** How reports call the menu. */
  name: string;
  query: MenuQuery;
  /** Stands in for a menu that fails, is missing or takes too long. */
  builtIn: readonly CardConfig[];
  footer?: ReactNode;
}

/** A screen of cards that the server lists. */
export function Menu({title, name, query, builtIn, footer}: MenuProps) {
  const [{data, loading}] = useGQLQuery(query, {stands: true});
  const cards = data?.menu?.items ?? (loading ? undefined : builtIn);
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
