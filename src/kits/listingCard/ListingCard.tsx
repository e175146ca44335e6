import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {LISTING_STATUS, type ListingRecord} from '@/kits/listings';
import {Button} from '@/ui/buttons';
import {CardLayout, DividerComponent, ListingsCard} from '@/ui/display';
import {CloseIcon} from '@/ui/icons';
import {TouchArea} from '@/ui/layout';
import {OvColors} from '@/ui/theme';
import {CardProduct} from './CardProduct';
import {CardTop, type Selection} from './CardTop';
import {ListingErrors} from './ListingErrors';
import {FigureRow, VariantLines} from './ListingPanels';
import {ListingRecommendations, type RecommendationHandlers} from './ListingRecommendations';
import {ListingWarning} from './ListingWarning';

interface ListingCardProps extends Selection, RecommendationHandlers {
  data?: ListingRecord;
  imageUrl?: string;
  /** The form for lists: errors on one line, figures below. */
  isSummary?: boolean;
  /** In the summary form: the figures line by line. */
  isVariant?: boolean;
  /** Warnings, errors and recommendations. */
  showInsights?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
  onRemove?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The one summary of a listing, wherever listings appear. A touch anywhere presses it, as does the
 * product's name.
 */
export function ListingCard({
  data,
  imageUrl,
  isSummary = false,
  isVariant = false,
  edit = false,
  selected = false,
  disableEdit = false,
  showInsights = true,
  onRecommendation,
  onStockRecommendation,
  onPress,
  onLongPress,
  onRemove,
  style,
}: ListingCardProps) {
  if (!data) return <CardLayout style={styles.empty} />;
  const {status, warnings, errors, recommendations, panels} = data;
  const press = {onPress, onLongPress};
  const Panels = isVariant ? VariantLines : FigureRow;
  const card = (
    <ListingsCard style={style}>
      <CardTop data={data} edit={edit} selected={selected} disableEdit={disableEdit} />
      <CardProduct
        {...press}
        data={data}
        imageUrl={imageUrl}
        spokenAs={edit ? {role: 'checkbox', 'aria-checked': selected} : undefined}
      />
      {showInsights && (
        <>
          {status !== LISTING_STATUS.ACTIVE && warnings?.length ? (
            <>
              <DividerComponent />
              <ListingWarning warnings={warnings} status={status} />
            </>
          ) : null}
          {errors?.length ? (
            <>
              <DividerComponent />
              <ListingErrors errors={errors} summary={isSummary} />
            </>
          ) : null}
          <ListingRecommendations
            recommendations={recommendations}
            onRecommendation={onRecommendation}
            onStockRecommendation={onStockRecommendation}
          />
        </>
      )}
      {isSummary && panels?.length ? (
        <>
          <DividerComponent />
          <Panels panels={panels} />
        </>
      ) : null}
      {onRemove && (
        <Button
          variant="outline"
          LeftIcon={<CloseIcon color={OvColors.Blue} style={styles.cross} />}
          style={styles.remove}
          onPress={onRemove}>
          REMOVE
        </Button>
      )}
    </ListingsCard>
  );
  return onPress ? <TouchArea {...press}>{card}</TouchArea> : card;
}

const styles = StyleSheet.create({
  empty: {height: 200},
  remove: {marginTop: 8},
  cross: {marginRight: 12},
});
