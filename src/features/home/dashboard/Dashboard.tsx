import {useRef, useState} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  RefreshControl,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import {createScrollSignal, ScrollSignalContext, WithPress} from '@/ui/layout';
import {ErrorBoundary, ServerError} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';
import {useTheme} from '@/ui/theme';
import {places} from '../places';
import {type HomepageWidget} from '../requests';
import {DashboardTabs} from './DashboardTabs';
import {Piece} from './Piece';
import {useHeaderColour} from './useHeaderColour';
import {useKeptPlace} from './useKeptPlace';

interface DashboardProps {
  widgets: readonly HomepageWidget[];
  isRefreshing: boolean;
  onRefresh: () => Promise<unknown>;
}

const PressableText = WithPress(Text);

/** All that the server shows the seller, in one scrolling page. */
export function Dashboard({widgets, isRefreshing, onRefresh}: DashboardProps) {
  const [{theme}] = useTheme();
  const scrollView = useRef<ScrollView>(null);
  const [scrollSignal] = useState(createScrollSignal);
  const place = useKeptPlace(scrollView);
  const headerColour = useHeaderColour();

  const onScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const {y} = nativeEvent.contentOffset;
    place.keep(y);
    headerColour.follow(y);
    scrollSignal.send();
  };

  return (
    <ScrollView
      ref={scrollView}
      {...place.props}
      onScroll={onScroll}
      scrollEventThrottle={16}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}>
      <ScrollSignalContext value={scrollSignal}>
        {places.top.map((Content, position) => (
          <Piece key={position} of={Content} />
        ))}
        <ErrorBoundary>
          {({error}, {reset}) =>
            error ? (
              <ServerError visible onRetry={() => void onRefresh().then(reset)} />
            ) : (
              <>
                {places.aboveWidgets.map((Content, position) => (
                  <Piece key={position} of={Content} />
                ))}
                <Text type={TextType.TITLE} style={styles.title}>
                  Your Dashboard
                </Text>
                <View onLayout={({nativeEvent}) => headerColour.endAt(nativeEvent.layout.y)}>
                  <DashboardTabs cards={widgets} />
                </View>
                <PressableText
                  color={theme.core.primary}
                  touchableStyle={styles.scrollToTop}
                  onPress={() => scrollView.current?.scrollTo({y: 0})}>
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
