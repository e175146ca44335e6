import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Button} from '@/ui/buttons';
import {rupees} from '@/ui/format';
import {CheckboxItem} from '@/ui/icons';
import {DrawerContent} from '@/ui/overlays';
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
    <DrawerContent title="Change listing price" style={styles.content}>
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
      <Button onPress={() => onSubmit(dontShowAgain)}>ACCEPT</Button>
      <Button variant="text" color="secondary" onPress={onCancel}>
        CANCEL
      </Button>
    </DrawerContent>
  );
}

const styles = StyleSheet.create({
  content: {paddingHorizontal: 24},
  unticked: {color: OvColors.Gray5},
});
