import {Path, Svg} from 'react-native-svg';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {useTheme} from '@/ui/theme';
import {type Change} from './weeks';

/** How much more or less than before. */
export function ChangeValue({change}: {change?: Change}) {
  const [{theme}] = useTheme();
  if (!change) return <Text>--</Text>;
  const hasGrown = change.direction === 'INCREASE';
  const color = hasGrown ? theme.text.success : theme.text.error;
  return (
    <Row>
      <Svg
        width={18}
        height={18}
        viewBox="0 0 18 18"
        style={!hasGrown && {transform: [{rotate: '180deg'}]}}>
        <Path
          d="M9 15V3M4.5 7.5 9 3l4.5 4.5"
          fill="none"
          stroke={color}
          strokeWidth={1.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
      <Text
        type={TextType.SUBTITLE}
        color={color}
        aria-label={`${change.percentage}% ${hasGrown ? 'more' : 'less'}`}>{`${change.percentage}%`}</Text>
    </Row>
  );
}
