import {StyleSheet, View} from 'react-native';
import {type PerformanceScreens, type ScreenProps} from '@/routes';
import {
  type Concatenator,
  type ListMap,
  listMapConcatenator,
  usePaginationReq,
} from '@/runtime/net';
import {DividerComponent, Loader, StateMessage} from '@/ui/display';
import {PressableRow} from '@/ui/layout';
import {Pagination} from '@/ui/lists';
import {snackbar} from '@/ui/overlays';
import {Page, TitledPage} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {fetchReviews, type Review, type ReviewPage} from './requests';
import {ReviewCard} from './ReviewCard';

const joinPages = listMapConcatenator({
  getList: (page: ReviewPage) => page.reviews,
  getItemId: ({id}) => id,
  hasMore: ({hasMore}) => hasMore,
  getData: ({head}) => head,
});

/** Only the first page has a say in what stands above the reviews. */
const concatenator: Concatenator<ReviewPage, ListMap<Review, ReviewPage['head']>> = (
  previous,
  page,
  position,
) => ({...joinPages(previous, page, position), data: previous?.data ?? page.head});

/** What buyers write about the products. */
export default function ReviewsScreen({route}: ScreenProps<PerformanceScreens['Reviews']>) {
  const query = route.params ?? {};
  const reviews = usePaginationReq(fetchReviews, {
    concatenator,
    getPageId: ({nextPageId}) => nextPageId,
  });
  const {title, sub_title: subTitle} = reviews.request.data?.data ?? {};

  const showMore = async () => {
    const error = await reviews.actions.next(query);
    if (error) snackbar.show({text: 'Could not load more reviews.', error});
  };
  return (
    <TitledPage title="Product Reviews">
      <Pagination
        {...reviews}
        params={query}
        refreshOnMount
        autoFetch={false}
        ErrorComponent={error => (
          <Page.Body error={error} onRetry={() => void reviews.actions.refresh(query)} />
        )}
        renderItem={({item}) => <ReviewCard review={item} />}
        ItemSeparatorComponent={DividerComponent}
        contentContainerStyle={styles.list}
        ListEmptyComponent={<StateMessage title="No Reviews" />}
        ListHeaderComponent={
          reviews.helpers.getList().length > 0 ? (
            <>
              {title ? (
                <View style={styles.head}>
                  <Text role="heading" type={TextType.SUBHEAD}>
                    {title}
                  </Text>
                  <Text color={OvColors.BlackLight}>{subTitle}</Text>
                </View>
              ) : null}
              <DividerComponent />
            </>
          ) : null
        }
        ListFooterComponent={
          reviews.request.nextLoading ? (
            <Loader />
          ) : reviews.helpers.hasMore() ? (
            <PressableRow justify="center" onPress={() => void showMore()} style={styles.more}>
              <Text fontWeight="bold" color={OvColors.Blue}>
                Show more...
              </Text>
            </PressableRow>
          ) : null
        }
      />
    </TitledPage>
  );
}

const styles = StyleSheet.create({
  list: {flexGrow: 1},
  head: {padding: 16, paddingBottom: 8},
  more: {minHeight: 48},
});
