import {StyleSheet, View} from 'react-native';
import {IconSlot} from '@/kits/search';
import {interpolateValue} from '@/ui/format';
import {createIcon} from '@/ui/icons';
import {OvColors} from '@/ui/theme';
import {useSpeechRecognition} from './useSpeechRecognition';

export const VoiceIcon = createIcon('VoiceIcon', {
  path: 'M12 14a3 3 0 0 0 3-3V5a3 3 0 1 0-6 0v6a3 3 0 0 0 3 3zm5-3a5 5 0 0 1-10 0H5a7 7 0 0 0 6 6.92V21h2v-3.08A7 7 0 0 0 19 11z',
  fill: ({color}) => color || OvColors.Gray4,
});

const DOT = 26;

/** The louder the seller speaks, the wider the ripple. */
function ListeningIcon({volume}: {volume: number}) {
  const ripple = interpolateValue(volume, [-2, 10], [20, 48]);
  return (
    <>
      <View style={[styles.circle, circle(ripple), {backgroundColor: OvColors.Gray1}]} />
      <View style={[styles.circle, circle(DOT), {backgroundColor: OvColors.red}]} />
      {/* In a browser the circles would lie over an icon that has no view of its own. */}
      <View>
        <VoiceIcon color={OvColors.White} />
      </View>
    </>
  );
}

const circle = (diameter: number) => ({
  width: diameter,
  height: diameter,
  borderRadius: diameter / 2,
});

interface VoiceSearchProps {
  /** The microphone was pressed. */
  onStart?: () => void;
  onText: (text: string) => void;
}

/** The microphone at the end of a search bar; none where nothing can listen. */
export function VoiceSearch({onStart, onText}: VoiceSearchProps) {
  const [{isAvailable, recInProgress, volume}, {start, end}] = useSpeechRecognition(onText);
  if (!isAvailable) return null;
  return recInProgress ? (
    <IconSlot aria-label="Stop listening" onPress={end}>
      <ListeningIcon volume={volume} />
    </IconSlot>
  ) : (
    <IconSlot
      aria-label="Initiate Voice Search"
      onPress={() => {
        onStart?.();
        start();
      }}>
      <VoiceIcon color={OvColors.Blue} />
    </IconSlot>
  );
}

const styles = StyleSheet.create({circle: {position: 'absolute'}});
