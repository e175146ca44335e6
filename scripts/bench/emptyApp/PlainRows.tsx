import {FlatList, StyleSheet, Text, View} from 'react-native';

const rows = Array.from({length: 2_000}, (_, row) => `Row ${row}`);

/** A list that does nothing but scroll, with as many rows at a time as the app's own lists. */
export const PlainRows = () => (
  <FlatList
    data={rows}
    renderItem={({item}) => (
      <View style={styles.row}>
        <Text>{item}</Text>
        <Text>A line of text below it</Text>
      </View>
    )}
    initialNumToRender={10}
    maxToRenderPerBatch={5}
    windowSize={7}
  />
);

const styles = StyleSheet.create({row: {height: 120, padding: 12}});
