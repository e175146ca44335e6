import {type ReactNode, useContext, useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {InViewport, KeptRoom} from '@/ui/layout';
import {type Theme, useTheme} from '@/ui/theme';
import {WidgetPlace} from './WidgetPlace';

interface WidgetProps {
  /** There is something to show. Otherwise the widget takes no room. */
  dataLoaded: boolean;
  /** Drawn in place of the content, while it loads. */
  loader?: ReactNode;
  /** The loader stands for what is only asked for once the seller gets to it. */
  waitsToBeSeen?: boolean;
  /** The data could not be had: the room that it left empty is no measure for the next time. */
  error: boolean;
  /** Asks for the data. */
  onRefresh?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * The frame of a widget. When the seller first gets to it and it has neither content nor an error, it
 * asks for the data, once.
 */
export function Widget({
  dataLoaded,
  loader,
  waitsToBeSeen = false,
  error,
  onRefresh,
  style: ownStyle,
  children,
}: WidgetProps) {
  const [{style}] = useTheme(styles);
  const {name, onState} = useContext(WidgetPlace);
  const [wasSeen, setSeen] = useState(false);
  const isLoading = Boolean(loader);

  const state = isLoading ? 'loading' : dataLoaded ? 'shown' : error ? 'failed' : 'empty';
  useEffect(() => onState(name, state), [name, state, onState]);

  const onChange = ({isPartiallyVisible}: {isPartiallyVisible: boolean}) => {
    if (!isPartiallyVisible) return;
    setSeen(true);
    if (!dataLoaded && !error) onRefresh?.();
  };

  return (
    <InViewport
      disabled={wasSeen || !onRefresh || (isLoading && !waitsToBeSeen)}
      onChange={onChange}>
      <KeptRoom name={name} isWaiting={isLoading} hasFailed={error && !dataLoaded}>
        {loader || (dataLoaded && <View style={[style.box, ownStyle]}>{children}</View>)}
      </KeptRoom>
    </InViewport>
  );
}

const styles = ({container}: Theme) =>
  StyleSheet.create({box: {marginBottom: 8, backgroundColor: container.lightBackground}});
