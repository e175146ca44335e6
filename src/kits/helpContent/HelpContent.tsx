import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {registerPage, useScreenTracking} from '@/runtime/analytics';
import {useLoadOnce} from '@/runtime/net';
import {Failure, Loader} from '@/ui/display';
import {useRoomAtEnd} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {fetchHelpContent} from './requests';

/** The entries of a help category, each asked for as it is opened. */
export function HelpContent({id}: {id: string}) {
  const [tracker] = useState(() => registerPage('HelpContent', id));
  useScreenTracking(tracker);
  const {data, loading, error, reload} = useLoadOnce(fetchHelpContent, id);
  const place = useRoomAtEnd([]);
  if (loading) return <Loader />;
  if (!data && error) return <Failure onRetry={reload} />;
  return (
    <ScrollView contentContainerStyle={place}>
      {(data?.content ?? []).map(({title, description}, index) => (
        <View key={index} style={styles.entry}>
          <Text fontWeight="bold">{title}</Text>
          <Text>{description}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  entry: {
    gap: 4,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
    backgroundColor: OvColors.White,
  },
});
