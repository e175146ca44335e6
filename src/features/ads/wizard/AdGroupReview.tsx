import {StyleSheet, View} from 'react-native';
import {type AdGroup, type CostModel} from '@/kits/ads';
import {useChosen} from '@/runtime/util';
import {DottedDivider} from '@/ui/display';
import {rupees} from '@/ui/format';
import {Column} from '@/ui/layout';
import {Text} from '@/ui/text';
import {AdGroupChips} from '../shared/AdGroupChips';
import {keyOf} from './campaignBody';
import {FieldValue} from './FieldValue';
import {type Placement} from './records';

interface AdGroupReviewProps {
  adGroups: readonly AdGroup[];
  costModel: CostModel;
  placements: readonly Placement[];
}

/** What each ad group bids, and how much it may spend. */
export function AdGroupReview({adGroups, costModel, placements}: AdGroupReviewProps) {
  const chips = adGroups.map((adGroup, place) => ({
    id: keyOf(adGroup, place),
    label: adGroup.name,
  }));
  const [chosen, choose] = useChosen(chips.map(({id}) => id));
  const adGroup = adGroups.find((other, place) => keyOf(other, place) === chosen);
  const nameOf = (type: string) => placements.find(known => known.type === type)?.title || type;
  if (!adGroup) return null;
  return (
    <>
      <View style={styles.chips}>
        <AdGroupChips chips={chips} selected={chosen} onSelect={choose} />
      </View>
      <Column spacing={8}>
        <Text>{costModel}</Text>
        {costModel === 'CPC' ? (
          <>
            <FieldValue isBold label="Base bid" value={rupees(adGroup.cost ?? 0)} />
            {adGroup.placements?.map(({type, absoluteCost}) => (
              <FieldValue key={type} label={nameOf(type)} value={rupees(absoluteCost)} />
            ))}
          </>
        ) : (
          <FieldValue isBold label="Expected ROI" value={adGroup.cost} />
        )}
        <DottedDivider />
        <Text>Budget Limit</Text>
        <Text fontWeight="bold">{adGroup.budget ? rupees(adGroup.budget) : 'Campaign Budget'}</Text>
      </Column>
    </>
  );
}

// They scroll from edge to edge.
const styles = StyleSheet.create({chips: {marginHorizontal: -12}});
