import {StyleSheet} from 'react-native';
import {useUserService} from '@/runtime/session';
import {ChevronRight} from '@/ui/icons';
import {Column, PressableRow} from '@/ui/layout';
import {NavbarHeight} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {useTheme} from '@/ui/theme';
import {TierIcon} from './TierIcon';

/** Who is logged in; leads to the profile. */
export function ProfileItem({onPress}: {onPress: () => void}) {
  const [{userData, tierLabel}] = useUserService();
  const [{theme}] = useTheme();
  const {display_name, email_id} = userData?.profile ?? {};
  return (
    <PressableRow spacing={12} style={styles.row} onPress={onPress}>
      <TierIcon tier={tierLabel} />
      <Column flex={1}>
        <Text type={TextType.SUBTITLE} color={theme.text.light} numberOfLines={1}>
          {display_name}
        </Text>
        <Text color={theme.text.light} numberOfLines={1}>
          {email_id}
        </Text>
      </Column>
      <ChevronRight size={12} color={theme.svgIcon.content.light} />
    </PressableRow>
  );
}

const styles = StyleSheet.create({row: {minHeight: NavbarHeight, paddingHorizontal: 12}});
