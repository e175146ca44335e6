import {type ReactNode, useState} from 'react';
import {
  type LayoutRectangle,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';
import {Touchable} from '../layout/Touchable';
import {measureInWindow} from '../layout/measureInWindow';
import {ModalBase} from './ModalBase';

export interface MenuItem {
  label: string;
  disabled?: boolean;
  /** In a menu of choices: is it the one in force? */
  isChosen?: boolean;
}

interface AnchoredMenuProps<Item extends MenuItem> {
  items: readonly Item[];
  onSelect: (item: Item) => void;
  /** Draws the button that the menu opens from. */
  renderButton: (open: () => void) => ReactNode;
  /** An item was pressed: the menu closes, and then reports it. */
  onClose?: () => void;
}

/** The menu is gone by then, so that an item may open an overlay of its own. */
const SELECT_DELAY = 300;

export function AnchoredMenu<Item extends MenuItem>({
  items,
  onSelect,
  renderButton,
  onClose,
}: AnchoredMenuProps<Item>) {
  const [button, setButton] = useState<View | null>(null);
  const [place, setPlace] = useState<LayoutRectangle>();
  const [isOpen, setOpen] = useState(false);
  const window = useWindowDimensions();

  const open = () => {
    setOpen(true);
    void measureInWindow(button).then(setPlace);
  };
  const close = () => setOpen(false);
  const choose = (item: Item) => {
    onClose?.();
    close();
    setTimeout(() => onSelect(item), SELECT_DELAY);
  };

  return (
    <>
      <View ref={setButton} collapsable={false}>
        {renderButton(open)}
      </View>
      <ModalBase visible={isOpen} animation="fade" onRequestClose={close} onPressBeside={close}>
        <View role="menu" style={[styles.menu, place && besideButton(place, window)]}>
          <ScrollView>
            {items.map((item, position) => (
              <Touchable
                key={position}
                role="menuitem"
                aria-label={item.isChosen ? `${item.label}, chosen` : undefined}
                disabled={item.disabled}
                onPress={() => choose(item)}
                style={styles.item}
                pressedStyle={styles.pressed}>
                <Text
                  color={item.disabled ? OvColors.Gray3 : OvColors.Black}
                  fontWeight={item.isChosen ? 'bold' : undefined}>
                  {item.label}
                </Text>
              </Touchable>
            ))}
          </ScrollView>
        </View>
      </ModalBase>
    </>
  );
}

const MARGIN = 8;

/** Against the button, towards the side of the window that has more room. */
function besideButton(
  {x, y, width, height}: LayoutRectangle,
  window: {width: number; height: number},
) {
  const [above, below] = [y, window.height - y - height];
  const [before, after] = [x, window.width - x - width];
  return {
    ...(below >= above ? {top: y + height} : {bottom: window.height - y}),
    ...(before > after ? {right: Math.max(after, MARGIN)} : {left: Math.max(before, MARGIN)}),
    maxHeight: Math.max(above, below) - MARGIN,
  };
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    minWidth: 160,
    maxWidth: 280,
    paddingVertical: 8,
    borderRadius: 4,
    backgroundColor: OvColors.White,
    boxShadow: '0 2px 8px rgba(0,0,0,0.25)',
  },
  item: {minHeight: 48, paddingHorizontal: 16, justifyContent: 'center'},
  pressed: {backgroundColor: OvColors.GrayBackground},
});
