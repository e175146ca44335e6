import {Fragment} from 'react';
import {ActivityIndicator, Pressable, StyleSheet, View} from 'react-native';
import {Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type ShipmentAction} from './useShipmentActions';

function Action({code, onPress, busy}: Partial<ShipmentAction> & {code: string}) {
  return (
    <Pressable
      role="button"
      aria-busy={busy}
      disabled={busy}
      onPress={onPress}
      style={({pressed}) => [styles.action, pressed && styles.pressed]}>
      <Text color={OvColors.Blue} fontWeight="600" style={busy && styles.behindLoader}>
        {code.replace('_', ' ').toUpperCase()}
      </Text>
      {busy && <ActivityIndicator color={OvColors.Blue} style={StyleSheet.absoluteFill} />}
    </Pressable>
  );
}

interface CardActionsProps {
  /** The server's names, in its order. One that this app doesn't know does nothing. */
  codes: string[];
  actions: Record<string, ShipmentAction | undefined>;
  /** A list leaves out what needs a second thought. */
  summary: boolean;
}

export const CardActions = ({codes, actions, summary}: CardActionsProps) => (
  <Row justify="flex-end" wrap="wrap">
    {codes.map((code, index) =>
      summary && code === 'cancel' ? null : (
        <Fragment key={code}>
          <Action code={code} {...actions[code]} />
          {index < codes.length - 1 && <View style={styles.divider} />}
        </Fragment>
      ),
    )}
  </Row>
);

const styles = StyleSheet.create({
  action: {height: 40, paddingHorizontal: 8, justifyContent: 'center'},
  pressed: {opacity: 0.6},
  behindLoader: {opacity: 0},
  divider: {width: 1, height: 20, backgroundColor: OvColors.Gray1},
});
