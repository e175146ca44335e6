import {type ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {isRecord} from '@/runtime/util';
import {Loader} from '../display/Loader';
import {Container} from '../layout/Container';
import {AnnouncedFailure} from '../overlays/AnnouncedFailure';
import {AboveSnackbar} from '../overlays/Snackbar';
import {useTheme} from '../theme/ThemeProvider';
import type {Theme} from '../theme/themes';

export interface PageBodyProps {
  /** Shows a loader in place of the content, also while there is an error. */
  loading?: boolean;
  error?: unknown;
  onRetry?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function PageBody({loading, error, onRetry, style, children}: PageBodyProps) {
  const [{style: themed}] = useTheme(themedStyles);
  return (
    <AboveSnackbar>
      <View style={[styles.body, style]}>
        {loading ? (
          <Container style={themed.loading}>
            <Loader accessibilityLabel="Page Loader" />
          </Container>
        ) : error ? (
          <AnnouncedFailure message={textOf(error)} onRetry={onRetry} />
        ) : (
          children
        )}
      </View>
    </AboveSnackbar>
  );
}
PageBody.displayName = 'Page.Body';

/** That the network is to blame, or the server's own words where it has some for the seller. */
function textOf(error: unknown): string | undefined {
  if (!isRecord(error)) return undefined;
  const text = error.isLost ? error.message : error.error_text;
  return typeof text === 'string' ? text : undefined;
}

const styles = StyleSheet.create({body: {flex: 1, flexDirection: 'column'}});

const themedStyles = ({page}: Theme) =>
  StyleSheet.create({loading: {flex: 1, backgroundColor: page.backgroundColor}});
