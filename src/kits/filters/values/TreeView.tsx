import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ChevronDownIcon, ChevronUpIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {AppDimens, OvColors} from '@/ui/theme';
import {type FilterSubCategory, type ListCategory} from '../model';
import {ValueRow} from './ValueRow';

interface TreeViewProps {
  node: FilterSubCategory;
  selectionType: ListCategory['selectionType'];
  /** The places of the nodes above. */
  above?: readonly number[];
  onPress: (path: readonly number[]) => void;
}

/** A value with those below it, which open from its chevron. */
export function TreeView({node, selectionType, above = [], onPress}: TreeViewProps) {
  const [expanded, setExpanded] = useState(false);
  const {name, index = 0, children = []} = node;
  const path = [...above, index];
  const Chevron = expanded ? ChevronDownIcon : ChevronUpIcon;
  return (
    <View style={expanded && above.length === 0 && styles.openRoot}>
      <Row align="flex-start">
        <View style={styles.value}>
          <ValueRow value={node} selectionType={selectionType} onPress={() => onPress(path)} />
        </View>
        {children.length > 0 && (
          <Chevron
            color={OvColors.Gray3}
            aria-label={`${expanded ? 'Close' : 'Open'} ${name}`}
            aria-expanded={expanded}
            touchableStyle={styles.chevron}
            onPress={() => setExpanded(!expanded)}
          />
        )}
      </Row>
      {expanded && (
        <View style={styles.children}>
          {children.map(child => (
            <TreeView
              key={child.index}
              node={child}
              selectionType={selectionType}
              above={path}
              onPress={onPress}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  openRoot: {
    borderTopWidth: AppDimens.BorderWidth,
    borderBottomWidth: AppDimens.BorderWidth,
    borderColor: OvColors.GrayBottomBorder2,
  },
  value: {flex: 1},
  // With the icon's 24 points a target of 48.
  chevron: {paddingHorizontal: 8, paddingVertical: 12},
  children: {paddingLeft: 12},
});
