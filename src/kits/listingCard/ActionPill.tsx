import {StyleSheet} from 'react-native';
import {StatusBullet} from '@/ui/display';
import {WithPress} from '@/ui/layout';
import {OvColors} from '@/ui/theme';

const Pill = ({children}: {children?: string}) => (
  <StatusBullet style={styles.pill}>
    <StatusBullet.Text
      // In a listing's tile "DEACTIVATE" would be cut.
      maxFontSizeMultiplier={1.5}
      numberOfLines={1}
      color={OvColors.Black}
      fontWeight="500">
      {children}
    </StatusBullet.Text>
  </StatusBullet>
);
Pill.displayName = 'ActionPill';

/** What can be done about a line or a tile. */
export const ActionPill = WithPress(Pill);

const styles = StyleSheet.create({
  pill: {
    minHeight: 32,
    paddingHorizontal: 12,
    borderRadius: 32,
    borderColor: OvColors.Gray1,
    backgroundColor: OvColors.White,
  },
});
