import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {useHasBottomTabs} from '@/runtime/remote';
import {chooseNavigationMode} from '@/runtime/stores';
import {Button} from '@/ui/buttons';
import {alert} from '@/ui/overlays';
import {Page, TitledPage} from '@/ui/page';
import {Text, TextType} from '@/ui/text';

const nameOf = (hasBottomTabs: boolean) => (hasBottomTabs ? 'Bottom Tabs' : 'Drawer Navigation');

/** Tools of the app's developers. */
export default function DebugHome() {
  const [hasBottomTabs, setBottomTabs] = useState(useHasBottomTabs());

  const switchMode = () => {
    chooseNavigationMode(!hasBottomTabs);
    setBottomTabs(!hasBottomTabs);
    void alert('Navigation Mode Changed', 'Please restart the app to see the changes.');
  };

  return (
    <TitledPage title="Debug Tools">
      <Page.Scroll contentContainerStyle={styles.content}>
        <Text type={TextType.TITLE}>Navigation Mode</Text>
        <Text>{`Current mode: ${nameOf(hasBottomTabs)}`}</Text>
        <Button onPress={switchMode}>{`Switch to ${nameOf(!hasBottomTabs)}`}</Button>
        <Text type={TextType.CAPTION} style={styles.note}>
          Note: You&apos;ll need to restart the app to see the changes take effect.
        </Text>
      </Page.Scroll>
    </TitledPage>
  );
}

const styles = StyleSheet.create({content: {padding: 16, gap: 12}, note: {fontStyle: 'italic'}});
