import {StyleSheet, View} from 'react-native';
import {copyToClipboard} from '@/platform/clipboard';
import {ChevronRight} from '@/ui/icons';
import {Row, Touchable} from '@/ui/layout';
import {snackbar} from '@/ui/overlays';
import {Text} from '@/ui/text';
import {useTheme} from '@/ui/theme';
import {useRowTap} from '../../frame/useRowTap';
import {rowLooks} from './rowLooks';
import {type ContentType, type DataListRow} from './rows';

interface DataItemProps {
  data: DataListRow;
  trackEvent?: (row: DataListRow) => void;
}

/** One line of a widget's list. */
export function DataItem({data, trackEvent}: DataItemProps) {
  const [{theme, style: looks}] = useTheme(rowLooks);
  const follow = useRowTap();
  const look = looks[data.type as ContentType] ?? looks.text;
  const {title, secondaryData, secondaryDataPressable} = data;

  const copy = async (text: string) => {
    await copyToClipboard(text);
    if (data.copySuccessText) snackbar.show({text: data.copySuccessText, variant: 'positive'});
  };
  const press = () => {
    if (data.copyToClipBoard) return void copy(data.copyToClipBoard);
    trackEvent?.(data);
    follow(data);
  };

  return (
    <Touchable disabled={data.type === 'header'} pressedStyle={null} onPress={press}>
      {({pressed}) => (
        <Row style={[styles.row, look.row, pressed && look.pressedRow]}>
          <Text numberOfLines={2} style={[styles.title, look.title]}>
            {title}
          </Text>
          <Row spacing={8} style={styles.end}>
            {!!secondaryData && (
              <View style={[styles.secondary, look.secondaryBox, pressed && look.pressedBox]}>
                <Text
                  type={look.secondaryType}
                  numberOfLines={2}
                  style={[look.secondary, secondaryDataPressable && look.pressableSecondary]}>
                  {secondaryData}
                </Text>
              </View>
            )}
            {!secondaryDataPressable && (
              <View style={[styles.chevron, pressed && look.pressedChevron]}>
                <ChevronRight size={10} color={theme.input.primary} />
              </View>
            )}
          </Row>
        </Row>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
    marginTop: 4,
    gap: 8,
    justifyContent: 'space-between',
  },
  title: {maxWidth: '55%'},
  end: {flexShrink: 1},
  secondary: {flexShrink: 1},
  chevron: {
    padding: 6,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 6,
    backgroundColor: '#FFFFFF',
  },
});
