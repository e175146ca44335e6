import {type ReactNode} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {ownWords, type RequestError} from '@/runtime/net';
import {SimpleButton} from '../buttons/SimpleButton';
import {Column, Row} from '../layout/Row';
import {Text} from '../text/Text';
import {TextType} from '../text/textTypes';
import {Dimens} from '../theme/dimensions';

export interface FailureProps {
  error?: RequestError | null;
  /** What is said of it, unless the network alone is to blame. */
  message?: string;
  action?: string;
  onRetry?: () => unknown;
  /** The button stands beside the words: for a line between other things. */
  inline?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Further ways on. */
  children?: ReactNode;
}

/** Stands where a page, or a part of it, would be if it could be had. */
export function Failure({
  error,
  message = 'Oops! Something went wrong.',
  action = 'RETRY',
  onRetry,
  inline = false,
  style,
  children,
}: FailureProps) {
  const Layout = inline ? Row : Column;
  return (
    <Layout
      justify="center"
      align="center"
      spacing={Dimens.Keyline8}
      style={[inline ? styles.line : styles.block, style]}>
      <Text role="alert" type={inline ? undefined : TextType.SUBHEAD} style={styles.message}>
        {error ? ownWords(error, message) : message}
      </Text>
      {onRetry && (
        <SimpleButton title={action} secondary transparent onPress={() => void onRetry()} />
      )}
      {children}
    </Layout>
  );
}

const styles = StyleSheet.create({
  block: {minHeight: 300, paddingHorizontal: Dimens.Keyline12},
  line: {paddingVertical: 12},
  message: {flexShrink: 1, textAlign: 'center'},
});
