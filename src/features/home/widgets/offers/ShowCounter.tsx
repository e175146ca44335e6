import {StyleSheet} from 'react-native';
import {portalImage} from '@/ui/format';
import {ImageIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {type Theme, useTheme} from '@/ui/theme';

const clock = {uri: portalImage('timer1693323786.svg')};

/** Longer than that, the hours don't matter. */
const HOURS_SHOWN = 72;

/** So many seconds as "5 : 9 : 30" or, when it is long, in days. */
function inWords(seconds: number): string {
  const hours = Math.floor(seconds / 3600);
  if (hours > HOURS_SHOWN) return `${Math.floor(hours / 24)} Days`;
  return [hours, Math.floor(seconds / 60) % 60, seconds % 60].join(' : ');
}

export function ShowCounter({seconds}: {seconds: number}) {
  const [{style}] = useTheme(styles);
  return (
    <Row spacing={6} style={style.block}>
      <ImageIcon source={clock} width={16} height={16} />
      <Text fontWeight="500" style={style.figures}>
        {inWords(seconds)}
      </Text>
    </Row>
  );
}

const styles = ({container, text}: Theme) =>
  StyleSheet.create({
    block: {
      alignSelf: 'flex-start',
      paddingHorizontal: 8,
      paddingVertical: 4,
      borderRadius: 6,
      backgroundColor: container.orangeLightBackground,
    },
    // Figures of one width: the block stands still while they run.
    figures: {color: text.warning, fontVariant: ['tabular-nums']},
  });
