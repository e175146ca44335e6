import {useIsFocused} from '@react-navigation/native';
import {type ReactNode, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import img_error_500 from '@/assets/images/app/img_error_500.png';
import {isRecord} from '@/runtime/util';
import {Button} from '../buttons/Button';
import {Loader} from '../display/Loader';
import {StateMessage} from '../display/StateMessage';
import {Container} from '../layout/Container';
import {ServerError} from '../overlays/ServerError';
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
          <LoadError text={textOf(error)} onRetry={onRetry} />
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

interface LoadErrorProps extends Pick<PageBodyProps, 'onRetry'> {
  text?: string;
}

/** Once the seller has read the dialog away, the page still offers another try. */
function LoadError({text, onRetry}: LoadErrorProps) {
  const [read, setRead] = useState(false);
  // A dialog lies over the whole window: one of a screen below would block the screen in front.
  const isFocused = useIsFocused();
  return (
    <>
      <ServerError
        visible={isFocused && !read}
        msg={text}
        onHide={() => setRead(true)}
        onRetry={onRetry}
      />
      {read && (
        <StateMessage
          picture={img_error_500}
          title="This page could not be loaded."
          text={text ?? 'Please try again after some time.'}>
          {onRetry && (
            <Button variant="outline" onPress={onRetry}>
              RETRY
            </Button>
          )}
        </StateMessage>
      )}
    </>
  );
}

const styles = StyleSheet.create({body: {flex: 1, flexDirection: 'column'}});

const themedStyles = ({page}: Theme) =>
  StyleSheet.create({loading: {flex: 1, backgroundColor: page.backgroundColor}});
