import {StyleSheet} from 'react-native';
import {Button} from '@/ui/buttons';
import {rupees} from '@/ui/format';
import {Column, Row} from '@/ui/layout';
import {OverlayTitle} from '@/ui/overlays';
import {Page} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type AverageSettlement} from './requests.types';
import {SettlementStrip} from './SettlementStrip';

const zones = {national: 'National', zonal: 'Zonal', local: 'Local'} as const;

interface SheetProps {
  avgSettlement: AverageSettlement;
  isAcceptRecoDisabled?: boolean;
  onAcceptPress: () => void;
}

/** What a price would bring in on average, by who keeps and ships the product and how far it goes. */
export const AverageSettlementValueBottomSheet = ({
  avgSettlement,
  isAcceptRecoDisabled,
  onAcceptPress,
}: SheetProps) => (
  <Page.Scroll contentContainerStyle={styles.sheet}>
    <Text>For Recommended Listing Price of {rupees(avgSettlement.selling_price)}</Text>
    <OverlayTitle type={TextType.SUBHEAD} fontWeight="700">
      Expected Avg Settlement {rupees(avgSettlement.settlement_value)}
    </OverlayTitle>
    {avgSettlement.zone_level_splits?.map(({fulfilment_message, order_share, ...split}) => (
      <Column key={fulfilment_message} spacing={8} style={styles.box}>
        <Text color={OvColors.Green5} fontWeight="700">
          {fulfilment_message} {order_share ? `- ${order_share}% Orders` : ''}
        </Text>
        <Row justify="space-between">
          {(Object.keys(zones) as (keyof typeof zones)[]).map(zone => (
            <Column key={zone}>
              <Text type={TextType.CAPTION}>
                {zones[zone]} ({split[zone]?.split_percentage}%)
              </Text>
              <Text fontWeight="700">{rupees(split[zone]?.settlement_value)}</Text>
            </Column>
          ))}
        </Row>
        <Text type={TextType.CAPTION}>{avgSettlement.hierarchy_message}</Text>
      </Column>
    ))}
    <SettlementStrip avgSettlement={avgSettlement} />
    <Button fullWidth disabled={isAcceptRecoDisabled} onPress={onAcceptPress}>
      {`Apply ${rupees(avgSettlement.selling_price)} as Listing Price`}
    </Button>
  </Page.Scroll>
);

const styles = StyleSheet.create({
  sheet: {gap: 12, flexGrow: 0, padding: 16, paddingTop: 0},
  box: {padding: 12, borderRadius: 8, backgroundColor: OvColors.LightGreen},
});
