import {StyleSheet} from 'react-native';
import {SearchNavbar, useSearch} from '@/kits/search';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {usePaginationReq} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {Button} from '@/ui/buttons';
import {capitalizeSnakeCase, counted, nameAndValue} from '@/ui/format';
import {ListHeader, Pagination} from '@/ui/lists';
import {Page, useWayBack} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {ProductRow} from '../shared/ProductRow';
import {concatenator, fetchProducts} from './requests';
import {targets, tracker} from './targets';

/** Finds the product itself among those of its vertical. */
function OSNSearch({vertical, firstTerm}: {vertical: string; firstTerm: string}) {
  const [{value, finalVal, attempt}, {change, submit}] = useSearch(firstTerm);
  const products = usePaginationReq(fetchProducts, {concatenator});
  const [, {goToListings}] = useAppNavigator();
  const goBack = useWayBack({tracker});
  const title = capitalizeSnakeCase(vertical);

  const open = (osn: string) => {
    tracker.target(targets.OSN_LIST_ITEM).click();
    goToListings({screen: 'OSNDetails', params: {osn}});
  };
  return (
    <Page>
      <SearchNavbar
        placeholder={`Search within ${title}`}
        value={value}
        onChangeText={change}
        onSubmitEditing={() => {
          tracker.target(targets.SUBMIT).plain();
          submit();
        }}
        onClear={() => {
          tracker.target(targets.CLEAR).click();
          change('');
        }}
        onBackPress={goBack}
      />
      <Page.Body>
        <ListHeader>
          <ListHeader.Text>
            {`${counted(products.request.data?.total ?? '...', 'result')} in "${title}"`}
          </ListHeader.Text>
        </ListHeader>
        <Pagination
          key={attempt}
          {...products}
          params={{vertical, search_term: finalVal}}
          refreshOnMount
          keyboardShouldPersistTaps="handled"
          renderItem={({item: {osn, title, sub_title, image_url, attributes}}) => (
            <ProductRow title={title} imageUrl={image_url} onPress={() => open(osn)}>
              <Text type={TextType.CAPTION}>{sub_title}</Text>
              {attributes?.map(({key, value}) => (
                <Text key={key} type={TextType.CAPTION}>
                  {nameAndValue(key, value)}
                </Text>
              ))}
            </ProductRow>
          )}
        />
        <Page.Footer style={styles.foot}>
          <Text>{"Can't find what you are searching for?"}</Text>
          <Button
            fullWidth
            onPress={() => goToListings({screen: 'SuperCategory', params: {context: 'ORVANTA'}})}>
            Create a new listing
          </Button>
        </Page.Footer>
      </Page.Body>
    </Page>
  );
}

type Props = ScreenProps<ListingsScreens['OSNSearch']>;

export default withScreenTracking(function OSNSearchScreen({route}: Props) {
  const {vertical = '', searchTerm = ''} = route.params ?? {};
  return <OSNSearch key={`${vertical} ${searchTerm}`} vertical={vertical} firstTerm={searchTerm} />;
}, tracker);

const styles = StyleSheet.create({foot: {gap: 8, padding: 12}});
