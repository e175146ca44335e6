import {View} from 'react-native';
import {RemoteImages} from '@/ui/format';
import {ImageIcon} from '@/ui/icons';

const badges: Record<string, string | undefined> = RemoteImages.ZORBEL_TIER;

interface TierBadgeProps {
  tier: string | null | undefined;
  /** Its feather stands for a tier that is not reached yet. */
  isFeather?: boolean;
  size?: number;
}

/** The sign of a tier. That of an unknown one stays empty. */
export function TierBadge({tier, isFeather = false, size = 24}: TierBadgeProps) {
  const uri = badges[isFeather ? `${tier}_feather` : `${tier}`];
  return (
    <View
      accessible={!!uri}
      role={uri ? 'img' : undefined}
      aria-label={uri && `${tier} tier`}
      style={{width: size, height: size}}>
      {uri && <ImageIcon source={{uri}} width={size} height={size} />}
    </View>
  );
}
