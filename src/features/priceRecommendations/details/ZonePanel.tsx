import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {CalculationLines, CalculationPanel, type SettlementCommission} from '@/kits/settlement';
import {TextLoader} from '@/ui/display';
import {Row, Touchable} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

const zones = ['National', 'Zonal', 'Local'];

interface ZonePanelProps {
  /** One for each zone; without them there is no panel. */
  commissions?: SettlementCommission[] | null;
  /** The panel keeps its room: what stands below stays under the finger. */
  loading: boolean;
  expanded: boolean;
  onExpand: () => void;
}

/** How a settlement is made up, by how far the parcel goes. */
export function ZonePanel({commissions, loading, expanded, onExpand}: ZonePanelProps) {
  const [chosen, choose] = useState(zones[0]);
  /** Of what is open below the title. */
  const [openHeight, setOpenHeight] = useState(0);
  if (!commissions && !loading) return null;
  const commission = commissions?.find(
    ({display_name}) => display_name?.toLowerCase() === chosen.toLowerCase(),
  );
  return (
    <View>
      {commissions ? (
        <CalculationPanel
          expanded={expanded}
          onExpand={onExpand}
          expandTitle="SEE RATE CARD DETAILS"
          collapsedTitle="HIDE RATE CARD DETAILS">
          <View
            style={styles.box}
            onLayout={({nativeEvent}) => setOpenHeight(nativeEvent.layout.height)}>
            <Row role="tablist">
              {zones.map(zone => {
                const selected = zone === chosen;
                return (
                  <Touchable
                    key={zone}
                    role="tab"
                    aria-selected={selected}
                    onPress={() => choose(zone)}
                    style={[styles.tab, selected && styles.chosen]}>
                    <Text color={selected ? OvColors.AquaDark : OvColors.Gray5} fontWeight="600">
                      {zone}
                    </Text>
                  </Touchable>
                );
              })}
            </Row>
            <ScrollView nestedScrollEnabled>
              <CalculationLines paymentType="PREPAID" commission={commission ?? {}} />
            </ScrollView>
          </View>
        </CalculationPanel>
      ) : (
        <View style={expanded && {paddingBottom: openHeight}}>
          <TextLoader chars={30} style={styles.waiting} />
        </View>
      )}
      <Text type={TextType.CAPTION} color={OvColors.Gray5}>
        Settlement value is calculated for the seller-fulfilment channel and for customers outside
        the loyalty programme.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  /** As high as the panel's title. */
  waiting: {marginVertical: 12},
  box: {maxHeight: 648, paddingBottom: 8},
  tab: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: OvColors.White,
  },
  chosen: {backgroundColor: OvColors.AquaLight},
});
