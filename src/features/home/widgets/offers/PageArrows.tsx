import {StyleSheet} from 'react-native';
import {ChevronLeftSmall, ChevronRightIcon} from '@/ui/icons';
import {Row, slopFor, Touchable} from '@/ui/layout';
import {Text} from '@/ui/text';
import {orvantaPalette} from '@/ui/theme';

const HEIGHT = 35;

interface PageArrowsProps {
  /** Counted from 0. */
  page: number;
  pages: number;
  onChange: (page: number) => void;
}

/** "2 / 5" between an arrow to the page before and one to the next. */
export function PageArrows({page, pages, onChange}: PageArrowsProps) {
  const arrow = (name: string, target: number, Icon: typeof ChevronLeftSmall) => {
    const isThere = target >= 0 && target < pages;
    return (
      <Touchable
        aria-label={name}
        disabled={!isThere}
        feedback="dim"
        hitSlop={slopFor(HEIGHT)}
        onPress={() => onChange(target)}
        style={styles.arrow}>
        <Icon size={25} color={isThere ? orvantaPalette.BLUE_DARK : orvantaPalette.BLUE_MED} />
      </Touchable>
    );
  };
  return (
    <Row spacing={8}>
      {arrow('Previous offers', page - 1, ChevronLeftSmall)}
      <Text>{`${page + 1} / ${pages}`}</Text>
      {arrow('Next offers', page + 1, ChevronRightIcon)}
    </Row>
  );
}

const styles = StyleSheet.create({
  arrow: {
    height: HEIGHT,
    paddingHorizontal: 8,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: HEIGHT / 2,
    borderColor: orvantaPalette.BLUE_MED,
  },
});
