/*
 * Shows snackbars in two ways: live, through snackbar.show, and as strips that stay visible in the
 * panel. Both use the same samples, so a change to one entry can show in both places.
 */
import {StyleSheet, View} from 'react-native';
import {Button} from '../../buttons/Button';
import {snackbar, type SnackbarData} from '../../overlays/snackbar';
import {SnackbarStrip} from '../../overlays/SnackbarStrip';
import {Sample} from '../Sample';

/**
 * Long enough to need several lines; it is used once with the ellipsis and once without.
 */
const longText =
  'The label could not be created, since the weight that you entered is above the limit of this ' +
  'courier. Change the package, or choose another pickup address in your settings, and then ' +
  'create the label again. Your other orders are not affected by this.';

const undo = {title: 'Undo', onPress() {}};

/**
 * Keys are the sample titles. Positive and 'With an action' are also read by the buttons, and with
 * string keys the compiler won't notice if one is renamed.
 */
const samples: Record<string, SnackbarData> = {
  Neutral: {text: 'An update is available'},
  Positive: {text: 'Successfully submitted for Brand approval', variant: 'positive'},
  Negative: {text: 'Unable to Login. Please try again later.', error: null},
  'With an action': {text: 'Order moved', action: undo},
  'Closed by the seller': {text: 'Update downloaded', action: undo, dismissable: true},
  'Two lines': {text: longText},
  'Five lines': {text: longText, disableEllipsis: true},
};

export function SnackbarsPanel() {
  return (
    <>
      <Sample title="Live: the newest replaces the one shown" inRow>
        <Button onPress={() => snackbar.show(samples.Positive)}>Show</Button>
        <Button variant="outline" onPress={() => snackbar.show(samples['With an action'])}>
          Show with action
        </Button>
      </Sample>
      {Object.entries(samples).map(([title, data]) => (
        <Sample key={title} title={title}>
          <View style={[styles.screen, data.disableEllipsis && styles.high]}>
            <SnackbarStrip visible data={data} style={styles.strip} />
          </View>
        </Sample>
      ))}
    </>
  );
}

/**
 * The strip is absolute and sits at the bottom of its screen box, which needs a set height because
 * an absolute child adds none: 74, or 154 when the ellipsis is off.
 */
const styles = StyleSheet.create({
  screen: {height: 74},
  high: {height: 154},
  strip: {position: 'absolute', left: 0, right: 0, bottom: 0},
});
