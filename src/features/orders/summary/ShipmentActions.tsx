import {Fragment} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {Row, SecondTap, Touchable} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type ShipmentAction} from './useShipmentActions';

function Action({code, onPress, busy}: Partial<ShipmentAction> & {code: string}) {
  return (
    <Touchable busy={busy} onPress={onPress} hitSlop={2} style={styles.action}>
      <Text color={OvColors.Blue} fontWeight="600" style={busy && styles.behindLoader}>
        {code.replace('_', ' ').toUpperCase()}
      </Text>
      {busy && <ActivityIndicator color={OvColors.Blue} style={StyleSheet.absoluteFill} />}
    </Touchable>
  );
}

interface ShipmentActionsProps {
  /** The server's names, in its order. One that this app doesn't know does nothing. */
  codes: string[];
  actions: Record<string, ShipmentAction | undefined>;
  /** A list leaves out what needs a second thought. */
  summary: boolean;
}

export const ShipmentActions = ({codes, actions, summary}: ShipmentActionsProps) => (
  <Row justify="flex-end" wrap="wrap">
    {codes
      .filter(code => !summary || code !== 'cancel')
      .map((code, index) => (
        <Fragment key={code}>
          {index > 0 && <View style={styles.divider} />}
          <Action code={code} {...actions[code]} />
        </Fragment>
      ))}
    {/* Others move to where "DISPATCH" was. Lists see to that by themselves. */}
    {!summary && <SecondTap of={codes.join()} />}
  </Row>
);

const styles = StyleSheet.create({
  action: {minHeight: 40, paddingHorizontal: 8, justifyContent: 'center'},
  behindLoader: {opacity: 0},
  divider: {width: 1, height: 20, backgroundColor: OvColors.Gray1},
});
