import {RefreshControl, ScrollView, StyleSheet, View} from 'react-native';
import {ScrollSignalContext} from '@/ui/layout';
import {ErrorBoundary, ServerError} from '@/ui/overlays';
import {PressableText, Text, TextType} from '@/ui/text';
import {useTheme} from '@/ui/theme';
import {places} from '../places';
import {type HomepageWidget} from '../requests.types';
import {DashboardTabs} from './DashboardTabs';
import {Pieces} from './Piece';
import {useDashboardScroll} from './useDashboardScroll';

interface DashboardProps {
  widgets: readonly HomepageWidget[];
  isRefreshing: boolean;
  onRefresh: () => Promise<unknown>;
}

/** All that the server shows the seller, in one scrolling page. */
export function Dashboard({widgets, isRefreshing, onRefresh}: DashboardProps) {
  const [scroll, {endHeaderAt, scrollToTop}] = useDashboardScroll();
  const [{theme}] = useTheme();
  return (
    <ScrollView
      {...scroll.props}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}>
      <ScrollSignalContext value={scroll.signal}>
        <Pieces of={places.top} />
        <ErrorBoundary>
          {({error}, {reset}) =>
            error ? (
              <ServerError visible onRetry={() => void onRefresh().then(reset)} />
            ) : (
              <>
                <Pieces of={places.aboveWidgets} />
                <Text type={TextType.TITLE} style={styles.title}>
                  Your Dashboard
                </Text>
                <View onLayout={({nativeEvent}) => endHeaderAt(nativeEvent.layout.y)}>
                  <DashboardTabs cards={widgets} />
                </View>
                <PressableText
                  color={theme.core.primary}
                  touchableStyle={styles.scrollToTop}
                  onPress={scrollToTop}>
                  Scroll To Top
                </PressableText>
              </>
            )
          }
        </ErrorBoundary>
      </ScrollSignalContext>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  title: {marginVertical: 12, marginHorizontal: 16},
  // The last words stay above the tab bar.
  scrollToTop: {alignSelf: 'center', paddingVertical: 16, marginBottom: 85},
});
