import {StyleSheet, View} from 'react-native';
import {Text} from '@/ui/text';
import {orvantaPalette as palette} from '@/ui/theme';
import {ClaimTicketStatusBadge} from './ClaimTicketStatusBadge';
import {type RiskProfile} from './requests.types';
import {noticeOf} from './risk';

/** Warns a seller whose claims have been noticed. */
export function RiskProfileBanner({riskProfile}: {riskProfile?: RiskProfile | null}) {
  const notice = riskProfile && noticeOf(riskProfile);
  if (!notice) return null;
  const {isBlocked, title, text} = notice;
  return (
    <View role="alert" style={[styles.banner, isBlocked && styles.blocked]}>
      <ClaimTicketStatusBadge type={riskProfile.risk_profile ?? ''}>
        <Text fontWeight="600">{title}</Text>
      </ClaimTicketStatusBadge>
      <Text>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {gap: 8, padding: 12, backgroundColor: palette.ORANGE_LIGHT},
  blocked: {backgroundColor: palette.RED_LIGHT},
});
