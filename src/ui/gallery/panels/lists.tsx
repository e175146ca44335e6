/*
 * Puts the paginated lists into each of their states without any loading. Pagination is rendered
 * once per entry of states, with the missing values filled from defaults, and PaginatedView
 * follows with a header.
 */
import {StyleSheet, View} from 'react-native';
import {ListHeader} from '../../lists/ListHeader';
import {PaginatedView} from '../../lists/PaginatedView';
import {Pagination} from '../../lists/Pagination';
import {Text} from '../../text/Text';
import {OvColors} from '../../theme/colours';
import {Sample} from '../Sample';

/**
 * data is an object here, not null: the entries for the first page and the error set it back to
 * null.
 */
const idle = {data: {}, error: null};
const someItems = ['Cotton kurta', 'Brass lamp', 'Steel tiffin'];
/**
 * Resolves at once and changes nothing, so a sample stays in its state even when refreshed.
 */
const doNothing = async () => {};

/**
 * Each key is both the title and the React key of its sample. An entry names only what differs
 * from the defaults.
 */
const states = {
  'First page on its way': {request: {...idle, data: null}},
  'Items, more to come': {hasMore: true},
  'Items, all shown': {},
  Empty: {items: []},
  Error: {request: {...idle, data: null, error: 'offline'}},
};

const row = ({item}: {item: string}) => <Text style={styles.row}>{item}</Text>;

export const ListsPanel = () => (
  <>
    {Object.entries(states).map(([title, state]) => {
      // Defaults replace undefined only: 'Items, all shown' is {} and takes all three, while the
      // [] of Empty stays an empty list.
      const {
        request = idle,
        hasMore = false,
        items = someItems,
      } = {...state} as {
        /**
         * The entries have different shapes; the cast gives them one type with optional keys, so
         * they can be read alike.
         */
        request?: typeof idle;
        hasMore?: boolean;
        items?: string[];
      };
      return (
        <Sample key={title} title={title}>
          <View style={styles.screen}>
            <Pagination
              request={request}
              actions={{refresh: doNothing, next: doNothing, renew: doNothing}}
              helpers={{hasMore: () => hasMore, getList: () => items}}
              params={{}}
              renderItem={row}
            />
          </View>
        </Sample>
      );
    })}
    <Sample title="PaginatedView, with a header">
      <View style={styles.screen}>
        <PaginatedView
          data={{list: someItems, hasMore: false, isFirstPage: false}}
          loading={false}
          params={{}}
          paginatedActions={{
            getFirstPage: doNothing,
            getNextPage: doNothing,
            refreshList: doNothing,
            resetList: doNothing,
          }}
          renderItem={row}
          ListHeaderComponent={
            <ListHeader>
              <ListHeader.Text>3 items</ListHeader.Text>
            </ListHeader>
          }
        />
      </View>
    </Sample>
  </>
);

/**
 * A fixed height gives each list a bounded area to scroll in.
 */
const styles = StyleSheet.create({
  screen: {height: 320, borderWidth: 1, borderColor: OvColors.GrayBottomBorder},
  row: {padding: 12},
});
