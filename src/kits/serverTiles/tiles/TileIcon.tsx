import {StyleSheet, View} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {Text} from '@/ui/text';
import {tileIcons} from './tileIcons';

const [red, yellow, green] = [
  {backgroundColor: '#FBEBED', color: '#DD544C'},
  {backgroundColor: '#FEF7E9', color: '#FBB129'},
  {backgroundColor: '#E7F8EC', color: '#108934'},
];

/** How good a seller's products are. The server names it where an icon could stand. */
const ratings: Readonly<Record<string, typeof red | undefined>> = {
  poor: red,
  bad: red,
  average: yellow,
  good: green,
  excellent: green,
};

/** What went up is good news, what went down is not. */
const boxes: Readonly<Record<string, typeof red | undefined>> = {
  chevronUp: green,
  chevronDown: red,
};

export function TileIcon({icon}: {icon: string | null | undefined}) {
  if (!icon) return null;
  const rating = ratings[icon.toLowerCase()];
  if (rating) {
    return (
      <Text numberOfLines={1} style={[styles.chip, rating]} fontWeight="500">
        {icon.toUpperCase()}
      </Text>
    );
  }
  const drawing = tileIcons[icon];
  if (!drawing) return null;
  const {backgroundColor, color} = boxes[icon] ?? {backgroundColor: undefined, color: '#4F4F4F'};
  return (
    <View style={[styles.box, {backgroundColor}]}>
      <Svg width={16} height={16} viewBox="0 0 24 24">
        <Path d={drawing} fill={color} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexShrink: 0,
    margin: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
    fontSize: 12,
    lineHeight: 16,
    overflow: 'hidden',
  },
  box: {width: 16, height: 16, borderRadius: 5},
});
