import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Button} from '@/ui/buttons';
import {rupees} from '@/ui/format';
import {CheckboxItem} from '@/ui/icons';
import {Column} from '@/ui/layout';
import {TitleText} from '@/ui/overlays';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface RecoAcceptDrawerProps {
  listingPrice?: number | null;
  onSubmit: (dontShowAgain: boolean) => void;
  onCancel: () => void;
}

/** Asks once more before a price changes, until the seller has had enough of it. */
export function RecoAcceptDrawer({listingPrice, onSubmit, onCancel}: RecoAcceptDrawerProps) {
  const [dontShowAgain, setDontShowAgain] = useState(false);
  return (
    <Column spacing={12} style={styles.drawer}>
      <TitleText>Change listing price</TitleText>
      <Text>
        Are you sure you want to change the listing price to{' '}
        <Text fontWeight="700">{rupees(listingPrice)}</Text> ?
      </Text>
      <CheckboxItem
        label="Don't show this message again"
        selected={dontShowAgain}
        textStyle={!dontShowAgain && styles.unticked}
        onPress={() => setDontShowAgain(!dontShowAgain)}
      />
      <Button fullWidth onPress={() => onSubmit(dontShowAgain)}>
        ACCEPT
      </Button>
      <Button fullWidth variant="text" color="secondary" onPress={onCancel}>
        CANCEL
      </Button>
    </Column>
  );
}

const styles = StyleSheet.create({
  drawer: {padding: 24, paddingTop: 0},
  unticked: {color: OvColors.Gray5},
});
