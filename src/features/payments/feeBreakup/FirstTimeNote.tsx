/*
 * Shows a note with bullet points until the reader confirms it, then renders nothing. The answer
 * is kept in async storage, so it outlasts the screen.
 */
import {StyleSheet} from 'react-native';
import {useAsyncStorage} from '@/runtime/storage';
import {Column} from '@/ui/layout';
import {LinkText, Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface FirstTimeNoteProps {
  /** Under which the phone remembers that it has been read. */
  name: string;
  title?: string;
  /**
   * Each point serves as its own React key, so the texts within one note must differ.
   */
  points: string[];
}

/** Explains a table until the seller has read it once. */
export function FirstTimeNote({name, title, points}: FirstTimeNoteProps) {
  // The default is false, so the note shows where nothing is stored yet. Two notes with the same
  // name would share one answer.
  const [isRead, {set}] = useAsyncStorage(name, false);
  if (isRead) return null;
  return (
    <Column spacing={8} style={styles.note}>
      {title && <Text type={TextType.SUBHEAD}>{title}</Text>}
      {points.map(point => (
        <Text key={point}>• {point}</Text>
      ))}
      <LinkText style={styles.read} onPress={() => set(true)}>
        OK, GOT IT
      </LinkText>
    </Column>
  );
}

const styles = StyleSheet.create({
  note: {marginVertical: 8, padding: 12, borderRadius: 8, backgroundColor: OvColors.YellowLight},
  read: {alignSelf: 'flex-end', fontWeight: '600', textDecorationLine: 'none'},
});
