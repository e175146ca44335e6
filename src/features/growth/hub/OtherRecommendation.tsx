import {ScrollView, StyleSheet, View} from 'react-native';
import {useAppNavigator} from '@/shell/navigation';
import {RemoteImages} from '@/ui/format';
import {ChevronRight, createIcon, ImageIcon} from '@/ui/icons';
import {roundTag} from '@/ui/icons/drawings/roundTag';
import {PressableRow} from '@/ui/layout';
import {useCollapsingScroll} from '@/ui/tabs';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

const PromotionsIcon = createIcon('PromotionsIcon', {path: roundTag, fill: () => OvColors.Blue});

const zestoraLogo = {uri: RemoteImages.ZESTORA_LOGO};

/** Ways to grow that have an area of their own. */
export function OtherRecommendation() {
  const [, {goToAttributeInsights, goToPromotions}] = useAppNavigator();
  const entries = [
    {
      title: 'Zestora Selection',
      picture: <ImageIcon source={zestoraLogo} width={60} height={60} />,
      open: () => goToAttributeInsights({source: 'zentiq'}),
    },
    {
      title: 'Orvanta Promotions',
      picture: <PromotionsIcon size={30} />,
      open: () => goToPromotions({screen: 'PromotionsHome'}),
    },
  ];
  return (
    <ScrollView {...useCollapsingScroll()}>
      {entries.map(({title, picture, open}) => (
        <PressableRow key={title} spacing={12} style={styles.row} onPress={open}>
          <View style={styles.picture}>{picture}</View>
          <Text type={TextType.SUBHEAD} color={OvColors.Black} style={styles.title}>
            {title}
          </Text>
          <ChevronRight size={12} color={OvColors.Blue} />
        </PressableRow>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: {
    padding: 12,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
    backgroundColor: OvColors.White,
  },
  picture: {width: 60, height: 60, alignItems: 'center', justifyContent: 'center'},
  title: {flex: 1},
});
