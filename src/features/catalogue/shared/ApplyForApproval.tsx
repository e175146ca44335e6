import {StyleSheet, View} from 'react-native';
import {Button} from '@/ui/buttons';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface ApplyForApprovalProps {
  kind: 'vertical' | 'brand';
  onPress: () => void;
}

/** Leads to the application for what the seller may not sell yet. */
export const ApplyForApproval = ({kind, onPress}: ApplyForApprovalProps) => (
  <View style={styles.box}>
    <Text color={OvColors.Black}>{`Want to sell under this ${kind}?`}</Text>
    <Text>{`To start selling for this brand please apply for a ${kind} approval`}</Text>
    <Button variant="text" onPress={onPress} style={styles.button}>
      {`APPLY ${kind.toUpperCase()} APPROVAL`}
    </Button>
  </View>
);

const styles = StyleSheet.create({
  box: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: OvColors.Orange,
    backgroundColor: OvColors.Yellow,
  },
  button: {alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center', paddingHorizontal: 0},
});
