import {FlatList, StyleSheet} from 'react-native';
import {useLoadOnce} from '@/runtime/net';
import {EmptyHolder, Failure, Loader} from '@/ui/display';
import {Touchable} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {SOMETHING_WRONG} from '../shared/texts';
import {getMatchedStringArray} from './getMatchedStringArray';
import {searchVerticals} from './requests';

interface VerticalItemProps {
  title: string;
  /** What was typed: it stands out where it occurs. */
  match: string;
  onPress: () => void;
}

const VerticalItem = ({title, match, onPress}: VerticalItemProps) => (
  <Touchable aria-label={title} style={styles.row} onPress={onPress}>
    <Text color={OvColors.Black}>
      {getMatchedStringArray({inputString: title, matcher: match}).map(
        ({splitString, matched}, index) => (
          <Text key={index} color={OvColors.Black} fontWeight={matched ? '700' : '500'}>
            {splitString}
          </Text>
        ),
      )}
    </Text>
  </Touchable>
);

interface SuggestionsProps {
  query: string;
  marketplace: string;
  onChoose: (id: string | number) => void;
}

/** The verticals that fit what was typed. */
export function Suggestions({query, marketplace, onChoose}: SuggestionsProps) {
  const {data, loading, reload} = useLoadOnce(searchVerticals, query, marketplace);
  if (loading) return <Loader />;
  if (!data) {
    return <Failure message={SOMETHING_WRONG} onRetry={reload} />;
  }
  return (
    <FlatList
      data={data.vertical_suggestions}
      keyExtractor={({id}, index) => `${id} ${index}`}
      keyboardShouldPersistTaps="handled"
      renderItem={({item: {id, path}}) => (
        <VerticalItem title={path ?? ''} match={query} onPress={() => onChoose(id)} />
      )}
      ListEmptyComponent={
        <EmptyHolder message="Sorry, we could not find what you are looking for!" />
      }
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: {paddingBottom: 24},
  row: {
    padding: 12,
    borderBottomWidth: 1,
    borderBottomColor: '#F2F2F2',
    backgroundColor: OvColors.White,
  },
});
