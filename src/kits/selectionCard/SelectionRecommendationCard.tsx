import {StyleSheet} from 'react-native';
import {RemoteImages} from '@/ui/format';
import {ChevronRight, ImageIcon} from '@/ui/icons';
import {Flex, PressableRow} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type SelectionImpact} from './requests.types';
import {useSelectionCard} from './useSelectionCard';

const logo = {uri: RemoteImages.ZESTORA_LOGO};

const Figure = ({children}: {children: string}) => (
  <Text color={OvColors.Green5} fontWeight="600">
    {children}
  </Text>
);

/** The best that can be said of the programme to this seller. */
function Title({percentage_growth, listing_count30d}: Partial<SelectionImpact>) {
  if (percentage_growth && percentage_growth > 5) {
    return (
      <Text>
        <Figure>{`🚀 ${percentage_growth}%`}</Figure> of your sales are from Zestora Selection
      </Text>
    );
  }
  if (listing_count30d) {
    return (
      <Text>
        🚀 You have added <Figure>{String(listing_count30d)}</Figure> Zestora Selection Listings so
        far
      </Text>
    );
  }
  return <Text>Upto 2X higher conversion</Text>;
}

/** Leads to the products that the Zestora selection programme recommends to the seller. */
export function SelectionRecommendationCard({onPress}: {onPress: () => void}) {
  const [{data, loading}] = useSelectionCard();
  return (
    <PressableRow spacing={12} style={styles.card} onPress={onPress}>
      <ImageIcon source={logo} width={60} height={60} />
      <Flex>
        <Title {...(!loading && data)} />
        <Text color={OvColors.AquaDark} fontWeight="600">
          View recommended products
        </Text>
      </Flex>
      <ChevronRight size={12} color={OvColors.Blue} />
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  card: {paddingHorizontal: 12, paddingVertical: 4, backgroundColor: OvColors.White},
});
