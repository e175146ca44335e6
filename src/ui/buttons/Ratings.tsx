import {counted} from '@/ui/format';
import {Star, StarBorder} from '../icons/glyphs';
import {OvColors} from '../theme/colours';

interface RatingsProps {
  /** How many stars are filled, from 0 to 5. */
  rating?: number;
  onRatingsSelected?: (rating: number) => void;
  size?: number;
  starColor?: string;
}

/** Five stars to press. The caller lays them out and keeps the rating. */
export const Ratings = ({
  rating = 0,
  onRatingsSelected,
  size = 40,
  starColor = OvColors.YellowBrand,
}: RatingsProps) =>
  [1, 2, 3, 4, 5].map(value => {
    const isFilled = value <= rating;
    const Icon = isFilled ? Star : StarBorder;
    return (
      <Icon
        key={value}
        size={size}
        color={isFilled ? starColor : undefined}
        onPress={() => onRatingsSelected?.(value)}
        role="radio"
        aria-checked={value === rating}
        aria-label={counted(value, 'star')}
      />
    );
  });
