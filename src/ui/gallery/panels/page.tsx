import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Button} from '../../buttons/Button';
import {CloseIcon, DownloadIcon, SearchIcon} from '../../icons/glyphs';
import {HamburgerIcon} from '../../icons/HamburgerIcon';
import {AppNavigationBar} from '../../page/AppNavigationBar';
import {useBackIcon} from '../../page/backNavigation';
import {NavbarLayout} from '../../page/NavbarLayout';
import {Page} from '../../page/Page';
import {Text} from '../../text/Text';
import {Sample} from '../Sample';

const Screen = ({children}: {children: ReactNode}) => (
  <View style={styles.screen}>
    <Page showSafeArea={false}>{children}</Page>
  </View>
);

const actions = [
  {Component: <Page.NavbarIcon Icon={SearchIcon} accessibilityLabel="Search" onPress={() => {}} />},
  {Component: <DownloadIcon onPress={() => {}} />},
  {overflowTitle: 'Download report', onPress() {}},
  {overflowTitle: 'How this page works', onPress() {}},
];

export function PagePanel() {
  const BackIcon = useBackIcon();
  return (
    <>
      <Sample title="Navbar: back icon of the look, two actions and a menu for the rest">
        <NavbarLayout title="Order details" onBackPress={() => {}} Actions={actions} />
      </Sample>
      <Sample title="A long title, cut at its end">
        <NavbarLayout
          title="Price recommendations for your best selling listings"
          BackIcon={BackIcon}
          showHelpCenter
        />
      </Sample>
      <Sample title="A form, left by a cross">
        <NavbarLayout title="Brand approval" variant="form" BackIcon={CloseIcon} />
      </Sample>
      <Sample title="First screen of an area in the drawer's look; no way back">
        <NavbarLayout title="Orders" BackIcon={HamburgerIcon} />
        <NavbarLayout title="Rewards" />
      </Sample>
      <Sample title="Bar of an area (with bottom tabs only where something lies beneath)">
        <AppNavigationBar title="Rewards" />
        <AppNavigationBar title="Rewards" onBackPress={() => {}} />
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
    </>
  );
}

const styles = StyleSheet.create({screen: {height: 200}});
