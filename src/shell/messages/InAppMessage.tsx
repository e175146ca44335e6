import {useState} from 'react';
import {LayoutAnimation, StyleSheet} from 'react-native';
import {type CampaignContent} from '@/runtime/push';
import {createIcon} from '@/ui/icons';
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
  path: 'M18 11v2h4v-2h-4zm-2 6.61c.96.71 2.21 1.65 3.2 2.39.4-.53.8-1.07 1.2-1.6-.99-.74-2.24-1.68-3.2-2.4-.4.54-.8 1.08-1.2 1.61zM20.4 5.6c-.4-.53-.8-1.07-1.2-1.6-.99.74-2.24 1.68-3.2 2.4.4.53.8 1.07 1.2 1.6.96-.72 2.21-1.65 3.2-2.4zM4 9c-1.1 0-2 .9-2 2v2c0 1.1.9 2 2 2h1v4h2v-4h1l5 3V6L8 9H4zm11.5 3c0-1.33-.58-2.53-1.5-3.35v6.69c.92-.81 1.5-2.01 1.5-3.34z',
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
