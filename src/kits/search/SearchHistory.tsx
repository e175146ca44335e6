import {type ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {CloseIcon} from '@/ui/icons';
import {PressableRow, Row, SecondTap} from '@/ui/layout';
import {PressableText, Text, TextType} from '@/ui/text';
import {AppDimens, OvColors} from '@/ui/theme';
import {HistoryIcon} from './icons';
import {type SearchHistoryEntry} from './useSearchHistory';

interface SearchHistoryProps {
  data: SearchHistoryEntry[];
  onSelect: (value: string) => void;
  onRemove: (value: string) => void;
  onClearHistory: () => void;
  /** Stands below the searches. */
  children?: ReactNode;
}

/** Earlier searches, to be made again at a touch. */
export const SearchHistory = ({
  data,
  onSelect,
  onRemove,
  onClearHistory,
  children,
}: SearchHistoryProps) => (
  // The first touch counts, also while the keyboard is open.
  <ScrollView keyboardShouldPersistTaps="handled">
    {data.map(({value, label}) => {
      const text = label || value;
      return (
        <Row key={value} style={styles.row}>
          <PressableRow
            aria-label={text}
            onPress={() => onSelect(value)}
            touchableStyle={styles.search}
            spacing={12}
            style={styles.content}>
            <HistoryIcon color={OvColors.Gray4} />
            <Text type={TextType.CAPTION} color={OvColors.Gray4} style={styles.text}>
              {text}
            </Text>
          </PressableRow>
          <CloseIcon
            aria-label={`Remove ${text}`}
            color={OvColors.Gray4}
            touchableStyle={styles.remove}
            onPress={() => onRemove(value)}
          />
        </Row>
      );
    })}
    {data.length > 0 && (
      <View style={styles.clear}>
        <PressableText
          type={TextType.CAPTION}
          color={OvColors.Blue}
          hitSlop={14}
          onPress={onClearHistory}>
          CLEAR ALL
        </PressableText>
      </View>
    )}
    {children}
    <SecondTap of={data.length} />
  </ScrollView>
);

const styles = StyleSheet.create({
  row: {borderBottomWidth: 1, borderBottomColor: OvColors.GrayBottomBorder},
  search: {flex: 1},
  content: {minHeight: 48, paddingVertical: 8, paddingLeft: AppDimens.Padding},
  text: {flex: 1},
  remove: {width: 48, height: 48, alignItems: 'center', justifyContent: 'center'},
  clear: {alignItems: 'flex-start', padding: AppDimens.Padding, paddingTop: 16},
});
