/*
 * Shows the marketplaces as a joined pair of radio buttons. The component holds no choice of its
 * own: selected comes from the caller, and a press only reports a key through onChange.
 */
import {StyleSheet} from 'react-native';
import {RemoteImages} from '@/ui/format';
import {ImageIcon} from '@/ui/icons';
import {Row, slopFor, Touchable} from '@/ui/layout';
import {OvColors} from '@/ui/theme';
import {type Marketplace} from './requests';

/**
 * The order decides the shape: index 0 gets the rounded left corners and any other the right ones,
 * so a third entry would need a style for the middle.
 */
const marketplaces: {key: Marketplace; label: string; logo: string}[] = [
  {key: 'ORVANTA', label: 'Orvanta', logo: RemoteImages.OV_SELLER_LOGO_SMALL},
  {key: 'KINNABO', label: 'Kinnabo', logo: RemoteImages.KINNABO_LOGO_SMALL},
];

interface MarketplaceButtonsProps {
  selected: Marketplace;
  /**
   * Also called when the marketplace that is already selected is pressed.
   */
  onChange: (marketplace: Marketplace) => void;
}

/** Switches between the marketplaces that a seller sells on. */
export const MarketplaceButtons = ({selected, onChange}: MarketplaceButtonsProps) => (
  <Row role="radiogroup">
    {marketplaces.map(({key, label, logo}, index) => (
      <Touchable
        key={key}
        role="radio"
        aria-label={label}
        aria-checked={key === selected}
        hitSlop={{top: slopFor(32), bottom: slopFor(32)}}
        onPress={() => onChange(key)}
        style={[
          styles.button,
          index === 0 ? styles.first : styles.last,
          key === selected && styles.selected,
        ]}>
        <ImageIcon source={{uri: logo}} width={16} height={16} />
      </Touchable>
    ))}
  </Row>
);

/**
 * The overlap makes the pair 44 + 44 - 1 = 87 wide. The zIndex lifts the selected button, so its
 * blue edge is not hidden by its neighbour on the shared line.
 */
const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: OvColors.Gray3,
  },
  first: {borderTopLeftRadius: 4, borderBottomLeftRadius: 4},
  // Both share the line between them.
  last: {marginLeft: -1, borderTopRightRadius: 4, borderBottomRightRadius: 4},
  selected: {zIndex: 1, borderColor: OvColors.Blue, backgroundColor: OvColors.BlueExtraLight},
});
