/*
 * Blocks the app behind a full-page notice with one button, which opens the store page. It neither
 * checks versions nor reads any update state, so whoever renders it has already decided that the
 * installed version is too old.
 */
import {Image, Platform, StyleSheet} from 'react-native';
import {openStorePage} from '@/runtime/links';
import {Button} from '@/ui/buttons';
import {RemoteImages} from '@/ui/format';
import {Column} from '@/ui/layout';
import {Page, useBackHandler} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {OvColors, useTheme} from '@/ui/theme';

/**
 * Worked out once at load, as the platform can't change while the app runs; anything other than
 * iOS gets the Play Store wording.
 */
const store = Platform.OS === 'ios' ? 'Apple Store' : 'Play Store';

/** The only way on is the update. */
export default function AppUpdateHome() {
  const [{theme}] = useTheme();
  // By React Native's convention, true marks the back press as handled, so it doesn't lead off
  // this page.
  useBackHandler(() => true);
  return (
    <Page>
      <Page.Body>
        <Column justify="space-evenly" align="center" style={styles.content}>
          <Image source={{uri: RemoteImages.LOGO}} style={styles.logo} alt="Orvanta" />
          <Text type={TextType.TITLE} style={styles.words}>
            Update your Orvanta Stallwick app
          </Text>
          <Text color={theme.core.secondary} style={styles.words}>
            {`A new version of Stallwick is available. To get the latest features, update app from the ${store}`}
          </Text>
          <Button style={styles.button} onPress={openStorePage}>
            UPDATE
          </Button>
        </Column>
      </Page.Body>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1, padding: 12, backgroundColor: OvColors.White},
  logo: {width: 103, height: 100, resizeMode: 'contain'},
  words: {textAlign: 'center'},
  button: {width: '90%'},
});
