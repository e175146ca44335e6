import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {getSteps, NEW_LISTING, Stepper} from '@/kits/addListing';
import {stepsBack} from '@/kits/listings';
import {ListingsMenu} from '@/kits/listingsMenu';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useLoadOnce} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {Skeleton} from '@/ui/display';
import {Column, PressableRow} from '@/ui/layout';
import {ask, showToast} from '@/ui/overlays';
import {Page, TitledPage} from '@/ui/page';
import {SearchBarDummy} from '@/ui/tabs';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type Category, fetchCategoryTree, fetchTopVerticals, type Vertical} from './requests';
import {menuTargets, targets, tracker} from './targets';
import {VerticalPicker} from './VerticalPicker';
import {VerticalTiles} from './VerticalTiles';

const loadingRows = Array.from({length: 4}, () => ({bars: [{width: 280, height: 12}]}));

type Props = ScreenProps<ListingsScreens['SuperCategory']>;

/** A new listing begins with its vertical: one of the seller's own, from the categories, or found by name. */
function SuperCategory({route}: Props) {
  const {context = 'ORVANTA', sourceid} = route.params ?? {};
  const [, {goToListings}] = useAppNavigator();
  const tree = useLoadOnce(fetchCategoryTree, context);
  const recent = useLoadOnce(fetchTopVerticals, context);
  const [stepperHeight, setStepperHeight] = useState(0);
  const [isStuck, setStuck] = useState(false);

  const categories = tree.data?.category_tree ?? [];
  const verticalsList: Readonly<Record<string, Vertical>> = Object.fromEntries(
    categories
      .flatMap(({groups}) => groups ?? [])
      .flatMap(({verticals}) => verticals ?? [])
      .map(vertical => [vertical.id, vertical]),
  );
  const ownVerticals = (recent.data?.vertical_info ?? [])
    .map(vertical => ({...vertical, ...verticalsList[vertical.id]}))
    .filter(({vertical_name}) => vertical_name);

  const choose = ({id, vertical_name, vertical_display_name}: Vertical) => {
    if (!vertical_name) return showToast('Some issue with Vertical');
    goToListings({
      screen: 'VerticalApproval',
      params: {
        context,
        id,
        verticalName: vertical_name,
        verticalDisplayName: vertical_display_name,
      },
    });
  };
  const openCategory = async (category: Category) => {
    tracker.target(targets.CATEGORY_DRAWER).click();
    const vertical = await ask<Vertical>(answer => (
      <VerticalPicker category={category} onChoose={answer} />
    ));
    if (!vertical) return;
    tracker.target(targets.ALL_CATEGORIES_VERTICAL).click();
    choose(vertical);
  };
  const search = () => {
    if (!tree.data) return;
    tracker.target(targets.SEARCH).click();
    goToListings({screen: 'ListingVerticalSearch', params: {context, verticalsList}});
  };

  const reload = () => {
    void tree.reload();
    if (recent.error) void recent.reload();
  };

  return (
    <TitledPage
      title={NEW_LISTING}
      tracker={tracker}
      steps={stepsBack(sourceid)}
      atEnd={() => goToListings({screen: 'ListingsSummary', params: {tab: 'OFF_STORE'}})}
      request={tree.loading ? undefined : {...tree, reload}}
      actions={
        <ListingsMenu
          tracker={tracker}
          target={targets.ALL_CATEGORIES}
          targets={menuTargets}
          feedbackName="SUPER_CATEGORY_Manual"
          helpTitle="Add Listings Help"
        />
      }
      style={styles.page}>
      <Page.Scroll
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={[1]}
        scrollEventThrottle={16}
        onScroll={({nativeEvent}) => setStuck(nativeEvent.contentOffset.y >= stepperHeight)}
        contentContainerStyle={styles.scroll}>
        <View onLayout={({nativeEvent}) => setStepperHeight(nativeEvent.layout.height)}>
          <Stepper steps={getSteps()} selectedIndex={0} />
        </View>
        <SearchBarDummy
          placeholder="Search category of a product"
          onPress={search}
          style={[styles.search, isStuck && styles.stuck]}
          inputStyle={styles.searchBox}
        />
        <Column spacing={12} style={styles.content}>
          <Text role="heading" fontWeight="bold">
            {recent.data ? recent.data.label : 'Your Verticals'}
          </Text>
          <VerticalTiles
            verticals={ownVerticals}
            loading={recent.loading || (tree.loading && !ownVerticals.length)}
            onPress={vertical => {
              tracker.target(targets.YOUR_VERTICAL).click();
              choose(vertical);
            }}
          />
          <Text>Alternatively choose from options below</Text>
          <Text role="heading" fontWeight="bold">
            All Categories
          </Text>
          {tree.loading ? <Skeleton rows={loadingRows} /> : null}
          <View>
            {categories.map(category => (
              <PressableRow
                key={category.super_category_group}
                style={styles.category}
                onPress={() => openCategory(category)}>
                <Text type={TextType.SUBHEAD}>{category.super_category_group}</Text>
              </PressableRow>
            ))}
          </View>
        </Column>
      </Page.Scroll>
    </TitledPage>
  );
}

export default withScreenTracking(SuperCategory, tracker);

const styles = StyleSheet.create({
  page: {backgroundColor: OvColors.White},
  scroll: {padding: 0},
  search: {minHeight: 64, backgroundColor: OvColors.White},
  stuck: {boxShadow: '0 2px 5px rgba(0,0,0,0.2)'},
  searchBox: {borderWidth: 1, borderColor: OvColors.Gray2},
  content: {padding: 12},
  category: {
    minHeight: 48,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: OvColors.Gray2,
  },
});
