/*
 * Draws the filter panel as a sliding layer: categories on the left, the values of the selected
 * one on the right. It keeps no choices of its own: a press goes to the owner through the
 * callbacks and comes back as a changed `data`. Its own state is only whether it is open and how
 * often it was cleared. Closing and applying both go through `slideOut`, so the owner hears of
 * them after the slide, and has to take the panel away itself.
 */
import {useState} from 'react';
import {Animated, ScrollView, StyleSheet, View} from 'react-native';
import {SimpleButton} from '@/ui/buttons';
import {Failure} from '@/ui/display';
import {useAnimatedFlag, useDimensions} from '@/ui/layout';
import {uncover} from '@/ui/overlays';
import {NavbarLayoutWrapper, Page, useBackHandler, useBackIcon} from '@/ui/page';
import {AppDimens, Dimens, OvColors} from '@/ui/theme';
import {getFiltersApplied} from './appliedFilters';
import {CategoryText} from './CategoryText';
import {
  type AppliedFilter,
  type FilterCategory,
  type FiltersRequest,
  type SubCategorySelection,
} from './model';
import {SubCategoryView} from './values/SubCategoryView';

/**
 * In milliseconds. The animation and the timer in `slideOut` share it, so that the owner's
 * callback comes when the panel is out of sight and not halfway.
 */
const SLIDE_DURATION = 300;

interface FiltersProps {
  title?: string;
  data: FiltersRequest;
  /**
   * `index` is the place among all categories, hidden ones included, so it can be stored as
   * `selectedCategory.index` unchanged.
   */
  onCategorySelected: (choice: {index: number; category: FilterCategory}) => void;
  onSubCategorySelected: (selection: SubCategorySelection) => void;
  /** "Apply" was pressed and the panel has gone. */
  onSubmit: (appliedFilters: AppliedFilter[]) => void;
  /** The panel has gone without a choice. */
  onClose: () => void;
  /**
   * The panel stays open after this. The owner has to send `data` without the choices, or they
   * remain on show.
   */
  onClear: () => void;
  /** Loads again what failed: the categories, or the values of the one given. */
  onRetry?: (category?: FilterCategory) => void;
}

/**
 * The sort-and-filter panel, over the screen that draws it last. What it shows and what a choice does
 * is its owner's: `ListingsFilters` is the one for categories whose values come when they are opened.
 */
export function Filters({
  title,
  data: request,
  onCategorySelected,
  onSubCategorySelected,
  onSubmit,
  onClose,
  onClear,
  onRetry,
}: FiltersProps) {
  const BackIcon = useBackIcon();
  const [{height}] = useDimensions();
  const [isOpen, setOpen] = useState(true);
  const [clearings, setClearings] = useState(0);
  const presence = useAnimatedFlag(isOpen, {from: false, duration: SLIDE_DURATION});
  // At 0 the panel lies its whole height and 50 more below its place: with a height of 800 it
  // moves from 850 up to 0, and back when it closes.
  const translateY = presence.interpolate({inputRange: [0, 1], outputRange: [height + 50, 0]});

  const slideOut = (then: () => void) => {
    // While the panel slides out its buttons are still drawn. This keeps a later press from
    // starting a second timer and calling the owner twice.
    if (!isOpen) return;
    // A second tap is not for what lay beneath.
    uncover();
    setOpen(false);
    setTimeout(then, SLIDE_DURATION);
  };
  const close = () => slideOut(onClose);
  const apply = () => {
    // Read before the slide begins, so the owner gets the choices as they were at the press,
    // whatever happens to `request` in the next 300 ms.
    const applied = getFiltersApplied(request);
    slideOut(() => onSubmit(applied));
  };
  const clear = () => {
    // The count is part of the key of `SubCategoryView`: "brand 0" becomes "brand 1", and React
    // mounts a new view without the old one's state.
    setClearings(clearings + 1);
    onClear();
  };
  // The system's way back does the same as the icon in the bar: it slides the panel out and drops
  // the choices.
  useBackHandler(close);

  // Before the categories have come the list is empty, and "Apply" then submits an empty array.
  const {categories = [], selectedCategory} = request.data ?? {};
  // Counts hidden categories too. That is why the list below skips them while mapping: filtering
  // them out first would shift the indexes and mark the wrong row.
  const selectedIndex = selectedCategory?.index ?? 0;
  const selected = categories.at(selectedIndex);

  return (
    <Animated.View
      role="dialog"
      aria-modal
      aria-label={title}
      style={[styles.layer, {transform: [{translateY}]}]}>
      <NavbarLayoutWrapper
        title={title}
        BackIcon={BackIcon}
        onBackPress={close}
        Actions={[
          {Component: <SimpleButton title="Clear All" onPress={clear} />},
          {Component: <SimpleButton title="Apply" style={styles.barButton} onPress={apply} />},
        ]}
      />
      <Page.Body loading={request.loading && !request.data} style={styles.body}>
        {request.error && !request.data ? (
          <Failure message="Failed to load data." onRetry={onRetry} />
        ) : (
          <View style={styles.columns}>
            <ScrollView role="tablist" style={styles.categories}>
              {categories.map(
                (category, index) =>
                  !category.hidden && (
                    <CategoryText
                      key={category.id}
                      data={category}
                      selected={index === selectedIndex}
                      onSelected={() => onCategorySelected({index, category})}
                    />
                  ),
              )}
            </ScrollView>
            <View style={styles.values}>
              {selected && (
                <SubCategoryView
                  // A search belongs to the category, and ends when all is cleared.
                  key={`${selected.id} ${clearings}`}
                  category={selected}
                  onSelect={onSubCategorySelected}
                  onRetry={onRetry && (() => onRetry(selected))}
                />
              )}
            </View>
          </View>
        )}
      </Page.Body>
      <Page.Footer style={styles.footer}>
        <SimpleButton title="Apply" onPress={apply} />
      </Page.Footer>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, zIndex: 10, backgroundColor: OvColors.White},
  barButton: {marginLeft: 8},
  body: {
    borderBottomWidth: AppDimens.BorderWidth,
    borderBottomColor: OvColors.GrayBottomBorder,
  },
  columns: {flex: 1, flexDirection: 'row'},
  categories: {
    flexGrow: 0,
    width: 150,
    backgroundColor: OvColors.Gray1,
    borderRightWidth: AppDimens.BorderWidth,
    borderRightColor: OvColors.GrayBottomBorder2,
  },
  values: {flex: 1},
  footer: {
    alignItems: 'flex-end',
    paddingVertical: 6,
    paddingHorizontal: Dimens.Keyline12,
  },
});
