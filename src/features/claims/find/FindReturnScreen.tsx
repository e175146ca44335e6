import {StyleSheet} from 'react-native';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {counted} from '@/ui/format';
import {ListHeader} from '@/ui/lists';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {OrderItemCard} from '../shared/OrderItemCard';
import {keyOf} from '../shared/requests';
import {IdSearchPage} from './IdSearchPage';
import {useIdSearch} from './useIdSearch';
import {useOpenLine} from './useOpenLine';

const tracker = registerPage('TVG', 'SearchReturns');

/** Nothing for ids that are of something else: of an incident, or 23 characters long. */
export function readOrderId(text: string): string | undefined {
  const id = text.trim().toUpperCase();
  return id.length < 10 || id.length === 23 || id.startsWith('IN') ? undefined : id;
}

/** Finds the return to claim for by the ids of its order. */
function FindReturn() {
  const search = useIdSearch({
    tracker,
    readId: readOrderId,
    onResult: outcome => tracker.target('Result').action(outcome),
  });
  const open = useOpenLine(tracker.target('Return_Item'));
  const {text, lines, error} = search;
  const isMissing = lines?.length === 0 || error;

  return (
    <IdSearchPage
      search={search}
      tracker={tracker}
      placeholder="Enter Order Item ID / Order ID"
      onSubmitEditing={() => tracker.target('Search').click()}
      notice={
        <ListHeader style={[styles.header, !text && styles.empty]}>
          {isMissing ? (
            <Text color={OvColors.CoralDark}>No result found</Text>
          ) : lines ? (
            <Text color={OvColors.Gray4}>
              {`${counted(lines.length, 'result')}, select a return for TVG claim filing`}
            </Text>
          ) : null}
        </ListHeader>
      }
      hint={
        !lines?.length && 'Please make sure, you are entering correct Order Item ID / Order ID'
      }>
      {lines?.map(line => (
        <OrderItemCard key={keyOf(line)} line={line} onPress={() => open(line)} />
      ))}
    </IdSearchPage>
  );
}

export default withScreenTracking(FindReturn, tracker);

const styles = StyleSheet.create({
  header: {minHeight: 48, justifyContent: 'center'},
  empty: {borderBottomWidth: 0},
});
