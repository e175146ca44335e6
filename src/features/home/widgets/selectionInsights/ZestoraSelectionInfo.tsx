import {StyleSheet, View} from 'react-native';
import {type SelectionImpact} from '@/kits/selectionCard';
import {appLink} from '@/runtime/links';
import {portalImage, readableNum, RemoteImages} from '@/ui/format';
import {ImageIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {type Theme, useTheme} from '@/ui/theme';
import {WidgetBottomSheet} from '../../frame/WidgetBottomSheet';

const recommended = appLink('attributeInsights', {tab: 'msku_recommendation'});

interface FigureProps {
  /** The name of the picture's file. */
  icon: string;
  value: number | null;
  caption: string;
}

const Figure = ({icon, value, caption}: FigureProps) => (
  <Row spacing={8} flex={1}>
    <ImageIcon source={{uri: portalImage(icon)}} width={30} height={30} />
    <View>
      <Text fontWeight="600">{readableNum(value) || '--'}</Text>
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
            {`🚀${readableNum(percentage_growth ?? 0)}% `}
          </Text>
          of your sales are from Zestora Selection
        </Text>
        <ImageIcon source={{uri: RemoteImages.ZESTORA_LOGO}} width={60} height={60} />
      </Row>
      <View style={style.panel}>
        <Text fontWeight="600">Your Progress in last 30 days</Text>
        {listing_count30d ? (
          <Text>
            <Text fontWeight="600">{readableNum(listing_count30d)}</Text> Zestora Selection Listings
            Added
          </Text>
        ) : null}
        <Row spacing={8}>
          <Figure icon="payments.svg" value={gmv30d} caption="Sales (₹)" />
          <Figure icon="blueStar.svg" value={units30d} caption="Units Sold" />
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
