import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {InViewport} from '@/ui/layout';
import {type Theme, useTheme} from '@/ui/theme';

interface WidgetProps {
  /** There is something to show. Otherwise the widget takes no room. */
  dataLoaded: boolean;
  /** Drawn in place of the content, while it loads. */
  loader?: ReactNode;
  error?: boolean;
  /** Asks for the data. */
  onRefresh?: () => void;
  children?: ReactNode;
}

/**
 * The frame of a widget. When the seller first gets to it and it has neither content nor an error, it
 * asks for the data, once.
 */
export function Widget({dataLoaded, loader, error = false, onRefresh, children}: WidgetProps) {
  const [{style}] = useTheme(styles);
  const [wasSeen, setSeen] = useState(false);

  const onChange = ({isPartiallyVisible}: {isPartiallyVisible: boolean}) => {
    if (!isPartiallyVisible) return;
    setSeen(true);
    if (!dataLoaded && !error) onRefresh?.();
  };

  return (
    <InViewport disabled={wasSeen || Boolean(loader)} onChange={onChange}>
      {loader || (dataLoaded && <View style={style.box}>{children}</View>)}
    </InViewport>
  );
}

const styles = ({container}: Theme) =>
  StyleSheet.create({box: {marginBottom: 8, backgroundColor: container.lightBackground}});
