import {StyleSheet, View} from 'react-native';
import {type SelectionImpact} from '@/kits/selectionCard';
import {envConfig} from '@/runtime/config';
import {appLink} from '@/runtime/links';
import {formatIndianShortNumber} from '@/ui/format';
import {ImageIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {type Theme, useTheme} from '@/ui/theme';
import {WidgetBottomSheet} from '../../frame/WidgetBottomSheet';

const picture = (name: string) => ({
  uri: `${envConfig.STATIC_HOST}/ov-sp-static/images/${name}.svg`,
});
const [BLUE_STAR, GREEN_CASH, ZESTORA_SELECTION_LOGO] = ['blueStar', 'payments', 'ZestoraLogo'].map(
  picture,
);

const recommended = appLink('attributeInsights', {tab: 'msku_recommendation'});

interface FigureProps {
  icon: {uri: string};
  value: number | null;
  caption: string;
}

const Figure = ({icon, value, caption}: FigureProps) => (
  <Row spacing={8} flex={1}>
    <ImageIcon source={icon} width={30} height={30} />
    <View>
      <Text fontWeight="600">{formatIndianShortNumber(value ?? 0)}</Text>
      <Text type={TextType.CAPTION}>{caption}</Text>
    </View>
  </Row>
);

interface ZestoraSelectionInfoProps {
  impact: SelectionImpact;
  trackEvent: () => void;
}

/** What the products of the selection programme have brought the seller. */
export function ZestoraSelectionInfo({impact, trackEvent}: ZestoraSelectionInfoProps) {
  const [{theme, style}] = useTheme(styles);
  const {percentage_growth, listing_count30d, gmv30d, units30d} = impact;
  return (
    <>
      <Row spacing={12} style={style.headline}>
        <Text style={style.words}>
          <Text color={theme.text.success} fontWeight="600">
            {`🚀${formatIndianShortNumber(percentage_growth ?? 0)}% `}
          </Text>
          of your sales are from Zestora Selection
        </Text>
        <ImageIcon source={ZESTORA_SELECTION_LOGO} width={60} height={60} />
      </Row>
      <View style={style.panel}>
        <Text fontWeight="600">Your Progress in last 30 days</Text>
        {listing_count30d ? (
          <Text>
            <Text fontWeight="600">{formatIndianShortNumber(listing_count30d)}</Text> Zestora
            Selection Listings Added
          </Text>
        ) : null}
        <Row spacing={8}>
          <Figure icon={GREEN_CASH} value={gmv30d} caption="Sales (₹)" />
          <Figure icon={BLUE_STAR} value={units30d} caption="Units Sold" />
        </Row>
      </View>
      <WidgetBottomSheet
        showMoreCta="Add more Zestora Selection"
        redirectTo={recommended}
        trackEvent={trackEvent}
      />
    </>
  );
}

const styles = ({core}: Theme) =>
  StyleSheet.create({
    headline: {paddingHorizontal: 16, paddingVertical: 4},
    words: {flex: 1},
    panel: {
      gap: 12,
      marginHorizontal: 16,
      padding: 12,
      borderRadius: 8,
      backgroundColor: core.success,
    },
  });
