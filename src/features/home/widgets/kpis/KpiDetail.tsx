import {StyleSheet} from 'react-native';
import {openURL} from '@/runtime/links';
import {CardLayout} from '@/ui/display';
import {Touchable} from '@/ui/layout';
import {TextType} from '@/ui/text';
import {type Theme, useTheme} from '@/ui/theme';
import {labels, reportClick} from '../../targets';
import {type Kpi} from './requests.types';
import {TextOrBar} from './TextOrBar';

interface KpiDetailProps {
  kpi: Kpi;
}

/** One figure. It opens the screen that it is about, where there is one. */
export function KpiDetail({kpi: {display_text, value, cta}}: KpiDetailProps) {
  const [{theme, style}] = useTheme(styles);

  const open = () => {
    if (!cta?.link) return;
    openURL(cta.link);
    reportClick(labels.KPI, {KPI: display_text});
  };

  return (
    <Touchable
      role={cta?.link ? 'button' : undefined}
      aria-label={[display_text, value].filter(Boolean).join(', ') || undefined}
      tabIndex={cta?.link ? 0 : -1}
      onPress={open}
      pressedStyle={null}
      style={style.figure}>
      {({pressed}) => (
        <CardLayout style={[style.card, pressed && style.pressed]}>
          <TextOrBar
            isKnown={Boolean(display_text)}
            type={TextType.SUBHEAD}
            color={theme.core.secondary}
            numberOfLines={2}>
            {display_text}
          </TextOrBar>
          <TextOrBar
            isKnown={Boolean(value)}
            type={TextType.TITLE}
            fontWeight="500"
            numberOfLines={1}>
            {value}
          </TextOrBar>
        </CardLayout>
      )}
    </Touchable>
  );
}

const styles = ({input}: Theme) =>
  StyleSheet.create({
    figure: {flex: 1},
    // As high as its neighbours, whose names may take a line more.
    card: {flexGrow: 1, gap: 4},
    pressed: {backgroundColor: input.primaryDisabled},
  });
