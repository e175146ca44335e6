/*
 * Shows one panel of the kit at a time, with controls for the panel and the navigation look. The
 * route gives only the starting choice; after that the component's own state decides. The chosen
 * name marks one option as selected, and that mark goes to the chips and also picks the panel.
 * Switching the look changes the panel's key, so the panel starts afresh.
 */
import {lazy, Suspense, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {NavigationLook} from '@/runtime/remote';
import {SimpleButton} from '../buttons/SimpleButton';
import {ChipsFilter} from '../display/chipRows';
import {Loader} from '../display/Loader';
import {scrollsByKeys} from '../layout/scrollsByKeys';
import {OvColors} from '../theme/colours';
import {panels} from './panels';

interface GalleryProps {
  /** Its address: `/gallery?panel=buttons&look=drawer`. */
  route: {params?: {panel?: string; look?: 'tabs' | 'drawer'}};
}

/**
 * Built once, outside the component: calling lazy while drawing would make a new component type
 * each time and lose the panel's state. lazy expects a default export, so the module's first
 * export is wrapped as one.
 */
const lazyPanels = Object.entries(panels).map(([name, {title, load}]) => ({
  name,
  label: title,
  Panel: lazy(async () => ({default: Object.values(await load())[0]})),
}));

/** Every piece of the kit in every state, in either look of the app. */
export default function Gallery({route: {params}}: GalleryProps) {
  const [chosen, setChosen] = useState(params?.panel ?? lazyPanels[0].name);
  // Only 'drawer' starts without bottom tabs; a missing look starts with them.
  const [hasBottomTabs, setHasBottomTabs] = useState(params?.look !== 'drawer');

  const options = lazyPanels.map(option => ({...option, selected: option.name === chosen}));
  // A name that matches no option leaves this undefined, and the panel area stays empty until a
  // chip is chosen.
  const Panel = options.find(({selected}) => selected)?.Panel;
  return (
    <NavigationLook value={hasBottomTabs}>
      <View style={styles.gallery}>
        <View role="navigation">
          <SimpleButton
            title={hasBottomTabs ? 'Look with bottom tabs' : 'Look with drawer'}
            secondary
            onPress={() => setHasBottomTabs(!hasBottomTabs)}
          />
          <ChipsFilter options={options} variant="choice" onChange={({name}) => setChosen(name)} />
        </View>
        <Suspense fallback={<Loader />}>
          <ScrollView
            {...scrollsByKeys}
            role="main"
            style={styles.panel}
            keyboardShouldPersistTaps="handled">
            {Panel && <Panel key={String(hasBottomTabs)} />}
          </ScrollView>
        </Suspense>
      </View>
    </NavigationLook>
  );
}

const styles = StyleSheet.create({
  gallery: {flex: 1, backgroundColor: OvColors.White},
  panel: {flex: 1},
});
