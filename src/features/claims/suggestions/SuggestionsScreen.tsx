import {StyleSheet, View} from 'react-native';
import {GQLPaginatedList, useGQLPaginatedQuery} from '@/kits/pagedList';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {useAppNavigator} from '@/shell/navigation';
import {ListHeader} from '@/ui/lists';
import {SearchBarDummy} from '@/ui/tabs';
import {OvColors} from '@/ui/theme';
import {NewClaimPage} from '../shared/NewClaimPage';
import {OrderItemCard} from '../shared/OrderItemCard';
import {type ReturnLine} from '../shared/requests.types';
import {delivered, returns} from './requests';

const tracker = registerPage('TVG', 'Suggestion');

/** What came back lately, for a seller who can't scan the label. */
function Suggestions() {
  const [, {goToTVG}] = useAppNavigator();
  const list = useGQLPaginatedQuery(returns);

  const search = () => {
    tracker.target('Search').click();
    goToTVG({screen: 'TVGSearchReturn'});
  };
  const choose = (line: ReturnLine) => {
    tracker.target('Return_Item').click();
    goToTVG({screen: 'TVGValidation', params: {returnDetails: line}});
  };
  return (
    <NewClaimPage tracker={tracker}>
      <SearchBarDummy placeholder="Enter Order Item ID / Order ID" onPress={search} />
      <ListHeader style={styles.header}>
        <ListHeader.Text>Select a return for TVG claim filing</ListHeader.Text>
      </ListHeader>
      <GQLPaginatedList
        {...list}
        params={delivered}
        renderItem={({item: line}) => <OrderItemCard line={line} onPress={() => choose(line)} />}
        ItemSeparatorComponent={Gap}
      />
    </NewClaimPage>
  );
}

const Gap = () => <View style={styles.gap} />;

export default withScreenTracking(Suggestions, tracker);

const styles = StyleSheet.create({header: {backgroundColor: OvColors.GrayLight}, gap: {height: 8}});
