import {Animated, StyleSheet} from 'react-native';
import {useHasBottomTabs} from '@/runtime/remote';
import {ChevronLeft} from '@/ui/icons';
import {Row, useAnimatedFlag} from '@/ui/layout';
import {CustomBackButton} from '@/ui/page';
import {useTheme} from '@/ui/theme';
import {Logo} from '../shared/Logo';

interface HeaderProps {
  canGoBack: boolean;
  onBack: () => void;
}

/** The logo, which makes room for the back button after the first step. */
export function Header({canGoBack, onBack}: HeaderProps) {
  const [{theme}] = useTheme();
  const hasBottomTabs = useHasBottomTabs();
  const BackIcon = hasBottomTabs ? CustomBackButton : ChevronLeft;
  const room = useAnimatedFlag(canGoBack, {duration: 300, animatesSize: true});
  const width = room.interpolate({inputRange: [0, 1], outputRange: [0, 40]});
  return (
    <Row style={styles.header}>
      <Animated.View style={[styles.back, {width}]}>
        {canGoBack && <BackIcon color={theme.core.primary} onPress={onBack} />}
      </Animated.View>
      <Logo />
    </Row>
  );
}

const styles = StyleSheet.create({header: {marginBottom: 12}, back: {overflow: 'hidden'}});
