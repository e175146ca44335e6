import {type AdGroup} from '@/kits/ads';
import {counted} from '@/ui/format';
import {ChevronRight} from '@/ui/icons';
import {FieldLayout} from '@/ui/inputs';
import {Column} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {keyOf} from './campaignBody';

interface AdGroupsListProps {
  adGroups: readonly AdGroup[];
  onItemPress: (adGroup: AdGroup) => void;
}

export const AdGroupsList = ({adGroups, onItemPress}: AdGroupsListProps) => (
  <Column spacing={8}>
    {adGroups.map((adGroup, position) => (
      <FieldLayout
        key={keyOf(adGroup, position)}
        accessibilityLabel={`${adGroup.name}, ${counted(adGroup.listingIds.length, 'Listing')}`}
        onPress={() => onItemPress(adGroup)}
        RightIcon={<ChevronRight size={20} color={OvColors.Gray4} />}>
        <Text color={OvColors.Black} numberOfLines={1}>
          {adGroup.name}
        </Text>
        <Text type={TextType.CAPTION}>{counted(adGroup.listingIds.length, 'Listing')}</Text>
      </FieldLayout>
    ))}
  </Column>
);
