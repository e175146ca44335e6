/*
 * Shows a bar at the foot of the screen with the number of picked listings and up to two buttons.
 * The count alone drives it: above zero the bar slides up and takes touches, at zero it slides
 * away and is hidden from touches and screen readers. Its content is dropped as soon as the count
 * is zero, so the bar leaves empty.
 */
import {Animated, StyleSheet} from 'react-native';
import {Button} from '@/ui/buttons';
import {ChevronRightIcon} from '@/ui/icons';
import {cardStyles, Row, useAnimatedFlag, useDimensions} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {TickIcon} from './TickIcon';

interface SelectedListingReviewCardProps {
  count: number;
  /**
   * Each button appears only if its callback is given.
   */
  onReview?: () => void;
  onConfirm?: () => void;
  loading?: boolean;
}

/** Below its own height it is out of sight. */
const HIDDEN_OFFSET = 100;

/** What the seller has picked so far, and the way on. It slides in with the first pick. */
export function SelectedListingReviewCard({
  count,
  onReview,
  onConfirm,
  loading,
}: SelectedListingReviewCardProps) {
  // The bottom inset is added to the usual 12, so an inset of 34 gives a padding of 46.
  const [{safeAreaInsets}] = useDimensions();
  const isShown = count > 0;
  const shown = useAnimatedFlag(isShown, {duration: 300});
  // Halfway through, at 0.5, the bar is still 50 below its place.
  const translateY = shown.interpolate({inputRange: [0, 1], outputRange: [HIDDEN_OFFSET, 0]});
  return (
    <Animated.View
      aria-hidden={!isShown}
      pointerEvents={isShown ? 'auto' : 'none'}
      style={[
        cardStyles.cardShadow,
        styles.bar,
        {paddingBottom: safeAreaInsets.bottom + 12, transform: [{translateY}]},
      ]}>
      {isShown && (
        <Row justify="space-between">
          <Text type={TextType.SUBHEAD} color={OvColors.Blue} fontWeight="bold">
            {count} Selected
          </Text>
          {onReview && (
            <Button RightIcon={<ChevronRightIcon color={OvColors.White} />} onPress={onReview}>
              REVIEW
            </Button>
          )}
          {onConfirm && (
            <Button loading={loading} LeftIcon={<TickIcon />} onPress={onConfirm}>
              CONFIRM
            </Button>
          )}
        </Row>
      )}
    </Animated.View>
  );
}

/**
 * The bar lies over its parent and takes no room in the layout.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: OvColors.InnerBorder,
    backgroundColor: OvColors.Gray7,
  },
});
