import {type ComponentProps, type ReactNode, useContext, useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Skeleton} from '@/ui/display';
import {InViewport, KeptRoom} from '@/ui/layout';
import {type Theme, useTheme} from '@/ui/theme';
import {InsightsWidgetLoader} from './InsightsWidgetLoader';
import {WidgetPlace} from './WidgetPlace';

interface WidgetRequest {
  loading: boolean;
  error?: unknown;
  /** It is only sent once the seller gets to the widget. */
  waitsToBeSeen?: boolean;
}

interface WidgetProps {
  /** There is something to show. Otherwise the widget takes no room. */
  dataLoaded: boolean;
  /** Those that bring the content, as `useGQLQuery` tells of them. */
  requests?: readonly WidgetRequest[];
  /** Sends them. */
  onRefresh?: () => unknown;
  /** Stands in for the content while it loads. */
  skeleton?: ComponentProps<typeof Skeleton>['rows'];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * The frame of a widget. When the seller first gets to it and it has neither content nor an error, it
 * asks for the data, once.
 */
export function Widget({
  dataLoaded,
  requests = [],
  onRefresh,
  skeleton,
  style: ownStyle,
  children,
}: WidgetProps) {
  const [{style}] = useTheme(styles);
  const {name, onState} = useContext(WidgetPlace);
  const [wasSeen, setSeen] = useState(false);
  const isLoading = requests.some(({loading}) => loading);
  const hasError = requests.some(({error}) => error);
  const waitsToBeSeen = requests.some(request => request.waitsToBeSeen);

  const state = isLoading ? 'loading' : dataLoaded ? 'shown' : hasError ? 'failed' : 'empty';
  useEffect(() => onState(name, state), [name, state, onState]);

  const onChange = ({isPartiallyVisible}: {isPartiallyVisible: boolean}) => {
    if (!isPartiallyVisible) return;
    setSeen(true);
    if (!dataLoaded && !hasError) onRefresh?.();
  };

  return (
    <InViewport
      disabled={wasSeen || !onRefresh || (isLoading && !waitsToBeSeen)}
      onChange={onChange}>
      {/* The room that a failure left empty is no measure for the next time. */}
      <KeptRoom name={name} isWaiting={isLoading} hasFailed={state === 'failed'}>
        {isLoading && (skeleton ? <Skeleton rows={skeleton} /> : <InsightsWidgetLoader />)}
        {!isLoading && dataLoaded && <View style={[style.box, ownStyle]}>{children}</View>}
      </KeptRoom>
    </InViewport>
  );
}

const styles = ({container}: Theme) =>
  StyleSheet.create({box: {marginBottom: 8, backgroundColor: container.lightBackground}});
