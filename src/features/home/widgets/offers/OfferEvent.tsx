import {StyleSheet, View} from 'react-native';
import {openURL} from '@/runtime/links';
import {Button} from '@/ui/buttons';
import {Photo} from '@/ui/display';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {getPromotionDeeplinkPath} from './promotionLink';
import {type Sale} from './requests.types';
import {ShowCounter} from './ShowCounter';
import {useSeconds} from './useSeconds';

/** What a sale's card counts down to. */
function nextMoment({saleStartTime, saleEndTime}: Sale, now: number) {
  if (saleStartTime && saleStartTime > now) return {label: 'Sale starts in', time: saleStartTime};
  if (saleEndTime && saleEndTime > now) return {label: 'Sale ends in', time: saleEndTime};
}

/** A sale of the marketplace, from its announcement to its end. */
export function OfferEvent({sale}: {sale: Sale}) {
  const now = useSeconds();
  const next = nextMoment(sale, now);
  const hasEnded = !next && Boolean(sale.saleEndTime);
  return (
    <View style={styles.card}>
      <Row justify="space-between" style={styles.heading}>
        {next && (
          <View>
            <Text type={TextType.CAPTION}>{next.label}</Text>
            <ShowCounter seconds={next.time - now} />
          </View>
        )}
        {hasEnded && <Text>Sale ended</Text>}
        {!hasEnded && sale.ctaLabel && (
          <Button variant="text" onPress={() => openURL(getPromotionDeeplinkPath(sale.ctaAction))}>
            {sale.ctaLabel}
          </Button>
        )}
      </Row>
      {sale.img && <Photo source={{uri: sale.img}} resizeMode="cover" style={styles.picture} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {paddingHorizontal: 16, paddingTop: 8},
  heading: {minHeight: 52},
  picture: {width: '100%', height: 200, borderRadius: 8},
});
