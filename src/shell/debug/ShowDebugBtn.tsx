import {type ComponentType, useState} from 'react';
import {StyleSheet} from 'react-native';
import {Button} from '@/ui/buttons';
import {Row} from '@/ui/layout';
import {ModalBase} from '@/ui/overlays';
import {NavbarHeight, SafeArea} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

/** Opens the debug menu of development builds. Others never load it. */
export function ShowDebugBtn() {
  const [Menu, setMenu] = useState<ComponentType<{onClose: () => void}>>();
  const [isOpen, setOpen] = useState(false);

  const open = async () => {
    const {DebugMenuContent} = await import('./DebugMenuContent');
    setMenu(() => DebugMenuContent);
    setOpen(true);
  };
  const close = () => setOpen(false);

  return (
    <>
      <Button style={styles.button} onPress={open}>
        Open Debug Menu
      </Button>
      <ModalBase visible={isOpen} place="fill" onRequestClose={close}>
        <SafeArea style={styles.menu}>
          <Row justify="space-between" style={styles.header}>
            <Text type={TextType.TITLE} color={OvColors.White}>
              Debug Menu
            </Text>
            <Button variant="outline" size="sm" onPress={close}>
              Close
            </Button>
          </Row>
          {Menu && <Menu onClose={close} />}
        </SafeArea>
      </ModalBase>
    </>
  );
}

const styles = StyleSheet.create({
  button: {position: 'absolute', left: 20, bottom: 20},
  menu: {flex: 1, backgroundColor: OvColors.White},
  header: {height: NavbarHeight, paddingHorizontal: 12, backgroundColor: OvColors.Blue},
});
