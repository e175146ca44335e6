import {StyleSheet} from 'react-native';
import {useHasBottomTabs} from '@/runtime/remote';
import {Button, type ButtonProps} from '@/ui/buttons';
import {createIcon} from '@/ui/icons';
import {check} from '@/ui/icons/drawings/check';

/** The kit's own is grey above bottom tabs, and would vanish on the button. */
const WhiteCheck = createIcon('WhiteCheck', {
  path: check,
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
