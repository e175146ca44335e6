import {useState} from 'react';
import {LayoutAnimation, StyleSheet} from 'react-native';
import {type CampaignContent} from '@/runtime/push';
import {createIcon} from '@/ui/icons';
import {megaphone} from '@/ui/icons/drawings/megaphone';
import {PressableRow} from '@/ui/layout';
import {NavbarHeight} from '@/ui/page';
import {Text} from '@/ui/text';
import {orvantaPalette} from '@/ui/theme';

const borderColours: Record<string, string | undefined> = {
  1: orvantaPalette.CORAL,
  2: orvantaPalette.YELLOW_MED,
  3: orvantaPalette.WHITE,
};

const MegaphoneIcon = createIcon('MegaphoneIcon', {
  path: megaphone,
  fill: () => orvantaPalette.BLUE_DARK,
});

interface InAppMessageProps extends CampaignContent {
  onDismiss: () => void;
}

/** The first press opens the message, the second one ends it. */
export function InAppMessage({message, priority, onDismiss}: InAppMessageProps) {
  const [isOpen, setOpen] = useState(false);

  const press = () => {
    LayoutAnimation.easeInEaseOut();
    if (isOpen) onDismiss();
    else setOpen(true);
  };

  return (
    <PressableRow
      spacing={4}
      aria-expanded={isOpen}
      style={[styles.strip, !isOpen && {borderWidth: 1, borderColor: borderColours[priority]}]}
      onPress={press}>
      {isOpen ? (
        <Text style={styles.message}>{message}</Text>
      ) : (
        <>
          <MegaphoneIcon />
          <Text color={orvantaPalette.BLUE_DARK}>Important Message!</Text>
        </>
      )}
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  strip: {minHeight: NavbarHeight, padding: 12, backgroundColor: orvantaPalette.WHITE},
  message: {flex: 1},
});
