import {type ReactNode} from 'react';
import {RefreshControl, ScrollView, StyleSheet, View} from 'react-native';
import {renewAll} from '@/runtime/renewal';
import {Row, ScrollSignalContext} from '@/ui/layout';
import {AnnouncedFailure, ErrorBoundary} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';
import {places} from '../places';
import {type HomepageWidget} from '../requests.types';
import {DashboardTabs} from './DashboardTabs';
import {LoadNotice} from './LoadNotice';
import {Pieces} from './Piece';
import {useDashboardScroll} from './useDashboardScroll';

interface DashboardProps {
  widgets: readonly HomepageWidget[];
  notice?: ReactNode;
  isRefreshing: boolean;
  /** Asks for the list of widgets alone. */
  onRefresh: () => Promise<unknown>;
}

/** All that the server shows the seller, in one scrolling page. */
export function Dashboard({widgets, notice, isRefreshing, onRefresh}: DashboardProps) {
  const [scroll, {endHeaderAt, scrollToTop}] = useDashboardScroll();
  return (
    <ScrollView
      {...scroll.props}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={renewAll} />}>
      <ScrollSignalContext value={scroll.signal}>
        <Pieces of={places.top} />
        <ErrorBoundary>
          {({error}, {reset}) =>
            error ? (
              <AnnouncedFailure onRetry={() => void onRefresh().then(reset)} />
            ) : (
              <>
                <Pieces of={places.aboveWidgets} />
                <Row justify="space-between" style={styles.heading}>
                  <Text type={TextType.TITLE}>Your Dashboard</Text>
                  <Pieces of={places.besideTitle} />
                </Row>
                {notice}
                <View onLayout={({nativeEvent}) => endHeaderAt(nativeEvent.layout.y)}>
                  <DashboardTabs
                    cards={widgets}
                    isReturning={scroll.isReturning}
                    onScrollToTop={scrollToTop}
                    failure={!notice && <LoadNotice hasFailed onRetry={renewAll} />}
                  />
                </View>
              </>
            )
          }
        </ErrorBoundary>
      </ScrollSignalContext>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  heading: {minHeight: 48, paddingHorizontal: 16},
});
