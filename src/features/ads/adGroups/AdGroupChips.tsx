import {ScrollView, StyleSheet, View} from 'react-native';
import {IconMarker} from '@/kits/filters';
import {Chips} from '@/ui/display';
import {Row} from '@/ui/layout';
import {OvColors} from '@/ui/theme';

interface AdGroupChipsProps {
  /** Two may have the same label. */
  chips: readonly {key: string; label: string; count?: number; hasError?: boolean}[];
  selected: string;
  onSelect: (key: string) => void;
}

/** The ad groups of a campaign, one of which is shown below. */
export const AdGroupChips = ({chips, selected, onSelect}: AdGroupChipsProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.content}>
    <Row justify="flex-start">
      {chips.map(({key, label, count, hasError}) => (
        <View key={key}>
          <Chips
            variant="choice"
            label={label}
            count={count}
            selected={key === selected}
            onPress={() => onSelect(key)}
          />
          <IconMarker count={hasError === true} style={styles.marker} />
        </View>
      ))}
    </Row>
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: {flexGrow: 0, flexShrink: 0},
  content: {padding: 12},
  marker: {top: 0, left: 0, right: undefined, width: 8, backgroundColor: OvColors.red},
});
