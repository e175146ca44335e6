/*
 * Shows the navigation bars and the page frame inside the gallery, each whole page in a box of
 * fixed height. The samples depend on whether the app has bottom tabs: without them, the help
 * centre entry and a group of bars for top-level screens are shown too. Only the last sample has
 * state, switching between content and error.
 */
import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useHasBottomTabs} from '@/runtime/remote';
import {Button} from '../../buttons/Button';
import {CloseIcon, InfoIcon, SearchIcon} from '../../icons/glyphs';
import {HamburgerIcon} from '../../icons/HamburgerIcon';
import {AppNavigationBar} from '../../page/AppNavigationBar';
import {useBackIcon} from '../../page/backNavigation';
import {NavbarLayout} from '../../page/NavbarLayout';
import {Page} from '../../page/Page';
import {TitledPage} from '../../page/TitledPage';
import {Text} from '../../text/Text';
import {Sample} from '../Sample';

/**
 * Gives Page a height of its own to fill, as a screen would. The safe area is off because the box
 * doesn't touch the edges of the device.
 */
const Screen = ({children}: {children: ReactNode}) => (
  <View style={styles.screen}>
    <Page showSafeArea={false}>{children}</Page>
  </View>
);

/**
 * Two shapes in one list: entries with a Component are drawn in the bar, those with an
 * overflowTitle go to its menu. The first entry must keep its Component, because the TitledPage
 * sample takes actions[0].Component; an overflow entry in that place would leave it undefined.
 */
const actions = [
  {Component: <Page.NavbarIcon Icon={SearchIcon} accessibilityLabel="Search" onPress={() => {}} />},
  {Component: <InfoIcon onPress={() => {}} />},
  {overflowTitle: 'Download report', onPress() {}},
  {overflowTitle: 'How this page works', onPress() {}},
];

export function PagePanel() {
  // Read before any JSX, as hooks must run on every render, while the samples that depend on it
  // are conditional.
  const hasBottomTabs = useHasBottomTabs();
  // A component, not an element, so it goes to NavbarLayout by reference, just like CloseIcon and
  // HamburgerIcon.
  const BackIcon = useBackIcon();
  // Starts with the content. Fail sets it to true and the body gets an error; onRetry sets it back
  // to false, and the button returns.
  const [fails, setFails] = useState(false);
  return (
    <>
      <Sample title="Navbar: back icon of the look, two actions and a menu for the rest">
        <NavbarLayout title="Order details" onBackPress={() => {}} Actions={actions} />
      </Sample>
      <Sample title="A long title, cut at its end">
        <NavbarLayout
          title="Price recommendations for your best selling listings"
          BackIcon={BackIcon}
          showHelpCenter={!hasBottomTabs}
        />
      </Sample>
      <Sample title="A form, left by a cross">
        <NavbarLayout title="Brand approval" variant="form" BackIcon={CloseIcon} />
      </Sample>
      {!hasBottomTabs && (
        <Sample title="First screen of an area; no way back; an area that is one page">
          <NavbarLayout title="Orders" BackIcon={HamburgerIcon} />
          <NavbarLayout title="Orders" />
          <AppNavigationBar title="Rewards" />
          <AppNavigationBar title="Rewards" onBackPress={() => {}} />
        </Sample>
      )}
      <Sample title="The usual page: bar, way back, content that scrolls, foot">
        <View style={styles.screen}>
          <TitledPage
            title="Order details"
            mayLeave={() => false}
            actions={actions[0].Component}
            foot={<Button>Save</Button>}>
            <Page.Scroll>
              <Text>Content</Text>
            </Page.Scroll>
          </TitledPage>
        </View>
      </Sample>
      <Sample title="Page with navbar, body and footer">
        <Screen>
          <Page.Navbar>
            <Page.NavbarTitle>Listings</Page.NavbarTitle>
          </Page.Navbar>
          <Page.Body>
            <Text>Body</Text>
          </Page.Body>
          <Page.Footer>
            <Button>Save</Button>
          </Page.Footer>
        </Screen>
      </Sample>
      <Sample title="Body: loading">
        <Screen>
          <Page.Body loading />
        </Screen>
      </Sample>
      <Sample title="Body: error, until another try succeeds">
        <Screen>
          <Page.Body error={fails} onRetry={() => setFails(false)}>
            <Button onPress={() => setFails(true)}>Fail</Button>
          </Page.Body>
        </Screen>
      </Sample>
    </>
  );
}

/**
 * 200 high is little enough that bar, body and foot can be seen together.
 */
const styles = StyleSheet.create({screen: {height: 200}});
