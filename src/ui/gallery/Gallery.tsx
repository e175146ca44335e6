import {lazy, Suspense, useEffect, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useNavigationState} from '@/runtime/remote';
import {flagStore} from '@/runtime/stores';
import {SimpleButton} from '../buttons/SimpleButton';
import {ChipsFilter} from '../display/chipRows';
import {Loader} from '../display/Loader';
import {OvColors} from '../theme/colours';
import {panels} from './panels';

type Look = 'tabs' | 'drawer';

interface GalleryProps {
  /** Its address: `/gallery?panel=buttons&look=drawer`. */
  route: {params?: {panel?: string; look?: Look}};
}

const lazyPanels = Object.entries(panels).map(([name, {title, load}]) => ({
  name,
  label: title,
  Panel: lazy(async () => ({default: Object.values(await load())[0]})),
}));

const showLook = (look: Look) =>
  flagStore.setState(({keys}) => ({keys: {...keys, enableBottomNavigation: look === 'tabs'}}));

/** Every piece of the kit in every state, in either look of the app. */
export function Gallery({route}: GalleryProps) {
  const {panel = lazyPanels[0].name, look} = route.params ?? {};
  const [chosen, setChosen] = useState(panel);
  const {isEnabled: hasBottomTabs} = useNavigationState();
  useEffect(() => {
    if (look) showLook(look);
  }, [look]);

  const options = lazyPanels.map(option => ({...option, selected: option.name === chosen}));
  const Panel = options.find(({selected}) => selected)?.Panel;
  return (
    <View style={styles.gallery}>
      <SimpleButton
        title={hasBottomTabs ? 'Look with bottom tabs' : 'Look with drawer'}
        secondary
        onPress={() => showLook(hasBottomTabs ? 'drawer' : 'tabs')}
      />
      <ChipsFilter options={options} variant="choice" onChange={({name}) => setChosen(name)} />
      <ScrollView style={styles.panel} keyboardShouldPersistTaps="handled">
        <Suspense fallback={<Loader />}>{Panel && <Panel />}</Suspense>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  gallery: {flex: 1, backgroundColor: OvColors.White},
  panel: {flex: 1},
});
