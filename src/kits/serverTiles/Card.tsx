import {StyleSheet, View} from 'react-native';
import {Column} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type CardConfig} from './records';
import {Separator} from './Separator';
import {TileGroup} from './TileGroup';

const tileCards = ['TILE', 'TILEWITHPROPS', 'HTILE', 'DYNAMICTILE'];

export function Card({label, type, properties}: Omit<CardConfig, 'id'>) {
  return (
    <View style={styles.card}>
      {!!label && (
        <Text role="heading" numberOfLines={1} style={styles.label}>
          {label}
        </Text>
      )}
      {type === 'EMPTY' && <View style={[styles.box, styles.empty]} />}
      {tileCards.includes(type) && <TileContainer type={type} properties={properties} />}
    </View>
  );
}

function TileContainer({type, properties}: Pick<CardConfig, 'type' | 'properties'>) {
  const {features, listItems} = properties ?? {};
  if (!listItems?.length) {
    return (
      <View style={styles.box}>
        <Text style={styles.error}>Not able to load the list, please try again later!</Text>
      </View>
    );
  }
  return (
    <Column
      ItemSeparator={features?.hasItemSeparator ? Separator : undefined}
      style={[styles.box, type === 'HTILE' && styles.narrow]}>
      {listItems.map((group, position) => (
        <TileGroup key={position} group={group} features={features ?? {}} type={type} />
      ))}
    </Column>
  );
}

const styles = StyleSheet.create({
  card: {padding: 6, gap: 12},
  label: {
    fontSize: 17,
    lineHeight: 24,
    fontWeight: 'bold',
    color: OvColors.GreyText,
  },
  box: {
    borderWidth: 1,
    borderRadius: 12,
    borderColor: OvColors.Gray,
    backgroundColor: OvColors.White,
  },
  narrow: {alignSelf: 'flex-start', maxWidth: '100%'},
  empty: {minHeight: 150},
  error: {padding: 12, textAlign: 'center', fontSize: 12, lineHeight: 16, color: OvColors.Coral},
});
