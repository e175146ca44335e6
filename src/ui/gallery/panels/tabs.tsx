/*
 * Shows tab bars, a page menu, menu buttons, a search bar and bare tabs as samples to look at and
 * press. `TabsPanel` draws one group of bars for each theme, and each `TabBarSample` keeps its own
 * index, so that switching one bar leaves the others alone. What the menus and the steps report
 * goes into the panel's state and from there back into a title, a value or the active tab. All
 * data is made up here; nothing is loaded.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Button} from '../../buttons/Button';
import {Page} from '../../page/Page';
import {CustomTabView} from '../../tabs/CustomTabView';
import {MenuButton} from '../../tabs/MenuButton';
import {PageMenu} from '../../tabs/PageMenu';
import {ScrollableTabView, ScrollableTabViewSection} from '../../tabs/ScrollableTabView';
import {SearchBarDummy} from '../../tabs/SearchBarDummy';
import {Tab, Tabs, useTabs} from '../../tabs/Tabs';
import type {TabTheme} from '../../tabs/tabThemes';
import {Text} from '../../text/Text';
import {Sample} from '../Sample';

const titles = ['Pending', 'Packed', 'In transit', 'Delivered', 'Cancelled', 'Returned'];

/**
 * Titles serve as keys too, so they must stay distinct. Three tabs get the counts 0, 12 and 24,
 * which puts a zero among them; six go up to 60.
 */
const routesOf = (count: number) =>
  titles.slice(0, count).map((title, index) => ({key: title, title, data: {count: 12 * index}}));

interface TabBarSampleProps {
  theme: TabTheme;
  hasCount?: boolean;
  /**
   * More than 3 let the bar scroll. Above 6 nothing is added, as `slice` ends with the list.
   */
  tabs?: number;
}

function TabBarSample({theme, hasCount, tabs = 3}: TabBarSampleProps) {
  // Begins on the second tab, so there is one to go to on either side.
  const [index, setIndex] = useState(1);
  return (
    <View style={styles.tabView}>
      <CustomTabView
        theme={theme}
        hasCount={hasCount}
        navigationState={{index, routes: routesOf(tabs), isScrollEnabled: tabs > 3}}
        onIndexChange={setIndex}
        renderScene={({route}) => <Text style={styles.page}>{route.title}</Text>}
      />
    </View>
  );
}

const periods = ['December', 'November', 'Custom'].map(label => ({label}));

/**
 * `as const` keeps each name as a type of its own, to be checked against `TabTheme`; otherwise all
 * would be plain strings.
 */
const themes = ['primary', 'secondary', 'inverted'] as const;

export function TabsPanel() {
  // Both ids stand again on the `Tab`s below: a new step needs its id in the type and a `Tab` of
  // its own.
  const [{activeTab}, {changeTab}] = useTabs<'budget' | 'review'>('budget');
  const [chosen, setChosen] = useState('nothing');
  const [period, setPeriod] = useState('December');
  return (
    <>
      {themes.map(theme => (
        <Sample key={theme} title={`${theme}: titles, counts, scrolling`}>
          <TabBarSample theme={theme} />
          <TabBarSample theme={theme} hasCount />
          <TabBarSample theme={theme} hasCount tabs={6} />
        </Sample>
      ))}
      <Sample title="One page of sections, whose tabs stay in view">
        <View style={styles.sections}>
          <ScrollableTabView mountHeaderAt={1}>
            <Text style={styles.page}>Above the tabs</Text>
            {titles.slice(0, 5).map(title => (
              <ScrollableTabViewSection key={title} tabLabel={title} style={styles.section}>
                <Text>{`About ${title}`}</Text>
              </ScrollableTabViewSection>
            ))}
          </ScrollableTabView>
        </View>
      </Sample>
      <Sample title={`Page menu: ${chosen} chosen`}>
        <Page.Navbar>
          <Page.NavbarTitle>Orders</Page.NavbarTitle>
          <PageMenu
            menu={[{label: 'Feature guide'}, {label: 'Download report', disabled: true}]}
            onSelect={({label}) => setChosen(label)}
          />
        </Page.Navbar>
      </Sample>
      <Sample title="A choice in a bar; with nothing to choose yet" inRow>
        <MenuButton
          label="Period"
          value={period}
          items={periods}
          onSelect={({label}) => setPeriod(label)}
        />
        <MenuButton label="Period" items={[]} />
      </Sample>
      <Sample title="Search bar that leads to a search screen">
        <SearchBarDummy onPress={() => {}} placeholder="Enter order ID" />
      </Sample>
      <Sample title="Steps without a bar">
        <Tabs activeTab={activeTab}>
          <Tab id="budget">
            <Button onPress={() => changeTab('review')}>Budget: next</Button>
          </Tab>
          <Tab id="review">
            <Button onPress={() => changeTab('budget')}>Review: back</Button>
          </Tab>
        </Tabs>
      </Sample>
    </>
  );
}

/**
 * Five sections of 160 make 800 in a frame of 240, so there is enough to scroll through.
 */
const styles = StyleSheet.create({
  tabView: {height: 100},
  page: {padding: 12},
  sections: {height: 240},
  section: {height: 160, padding: 12},
});
