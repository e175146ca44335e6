/*
 * Shows a drawer with one card for each platform, a link to learn more and a way to cancel. It
 * holds no state and closes nothing itself: each press only calls one of the three callbacks, and
 * the caller decides what follows. The cards come from a constant table, so their order on screen
 * is the order there.
 */
import {StyleSheet} from 'react-native';
import {Button} from '@/ui/buttons';
import {RemoteImages} from '@/ui/format';
import {ChevronRightIcon, ImageIcon} from '@/ui/icons';
import {Flex, Row, Touchable} from '@/ui/layout';
import {DrawerContent} from '@/ui/overlays';
import {LinkText, Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

export type Platform = 'ORVANTA' | 'KINNABO';

/**
 * "as const" keeps each id a literal such as 'KINNABO'. Without it the ids would widen to string,
 * and onSelect(id) would no longer fit Platform. A new platform needs an entry here and a member
 * in that type.
 */
const platforms = [
  {
    id: 'ORVANTA',
    title: 'Create Orvanta Listing',
    detail: 'Sell on Orvanta',
    logo: RemoteImages.OV_SELLER_LOGO_SMALL,
  },
  {
    id: 'KINNABO',
    title: 'Create Kinnabo Listing',
    detail: 'Sell on Kinnabo',
    logo: RemoteImages.KINNABO_LOGO_SMALL,
  },
] as const;

interface PlatformSelectorProps {
  onSelect: (platform: Platform) => void;
  /**
   * Not a choice of platform, so it has a callback of its own.
   */
  onKnowMore: () => void;
  onCancel: () => void;
}

/** Asks where a new product is to be sold. */
export const PlatformSelector = ({onSelect, onKnowMore, onCancel}: PlatformSelectorProps) => (
  <DrawerContent title="Add a new listing">
    {platforms.map(({id, title, detail, logo}) => (
      <Touchable key={id} aria-label={title} style={styles.choice} onPress={() => onSelect(id)}>
        <ImageIcon source={{uri: logo}} width={80} height={80} style={styles.logo} />
        <Flex>
          <Text type={TextType.SUBHEAD}>{title}</Text>
          <Row justify="space-between">
            <Text>{detail}</Text>
            <ChevronRightIcon color={OvColors.Blue} />
          </Row>
        </Flex>
      </Touchable>
    ))}
    <LinkText style={styles.more} onPress={onKnowMore}>
      Know more about Kinnabo
    </LinkText>
    <Button variant="text" color="secondary" onPress={onCancel}>
      Cancel
    </Button>
  </DrawerContent>
);

const styles = StyleSheet.create({
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 8,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: OvColors.Gray3,
    backgroundColor: OvColors.White,
  },
  logo: {marginRight: 12},
  more: {alignSelf: 'center'},
});
