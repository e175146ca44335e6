import {StyleSheet} from 'react-native';
import {useHasBottomTabs} from '@/runtime/remote';
import {Button, type ButtonProps} from '@/ui/buttons';
import {createIcon} from '@/ui/icons';

/** The kit's own is grey above bottom tabs, and would vanish on the button. */
const WhiteCheck = createIcon('WhiteCheck', {
  path: 'M9 16.17L4.83 12l-1.42 1.41L9 19 21 7l-1.41-1.41z',
  fill: ({theme}) => theme.core.white,
});

/** For the navbar. */
export function SendButton(props: Pick<ButtonProps, 'loading' | 'onPress'>) {
  const hasBottomTabs = useHasBottomTabs();
  return (
    <Button {...props} LeftIcon={<WhiteCheck />} style={hasBottomTabs && styles.aboveTabs}>
      Send
    </Button>
  );
}

const styles = StyleSheet.create({aboveTabs: {borderRadius: 8}});
