import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {SimpleButton} from '../buttons/SimpleButton';
import {Failure} from '../display/Failure';
import {OvColors} from '../theme/colours';
import {ErrorBoundary} from './ErrorBoundary';

interface OverlayNetProps {
  about: unknown;
  onClose?: () => void;
  children?: ReactNode;
}

/** A content that can't be drawn leaves the screens standing, and can be closed or tried again. */
export const OverlayNet = ({about, onClose, children}: OverlayNetProps) => (
  <ErrorBoundary about={about}>
    {({error}, {reset}) =>
      error ? (
        <View style={styles.box}>
          <Failure onRetry={reset}>
            {onClose && <SimpleButton title="Close" secondary transparent onPress={onClose} />}
          </Failure>
        </View>
      ) : (
        children
      )
    }
  </ErrorBoundary>
);

const styles = StyleSheet.create({box: {padding: 24, backgroundColor: OvColors.White}});
