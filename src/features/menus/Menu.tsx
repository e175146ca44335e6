import {type ReactNode, useEffect} from 'react';
import {ScrollView} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {cardTileTracker, type CardConfig, CardRenderer} from '@/kits/serverTiles';
import {useHasBottomTabs} from '@/runtime/remote';
import {AppNavigationBar, Page, TAB_BAR_HEIGHT} from '@/ui/page';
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
  const hasBottomTabs = useHasBottomTabs();
  const {bottom} = useSafeAreaInsets();
  const paddingBottom = bottom + (hasBottomTabs ? TAB_BAR_HEIGHT : 0);
  useEffect(() => cardTileTracker.target(`${name}:default:load`).plain(), [name]);

  return (
    <Page>
      <AppNavigationBar title={title} />
      <Page.Body loading={!cards}>
        <ScrollView contentContainerStyle={{paddingBottom}}>
          <CardRenderer cardData={cards} ListFooterComponent={footer} />
        </ScrollView>
      </Page.Body>
    </Page>
  );
}
