import {StyleSheet, View} from 'react-native';
import {useGQLQuery} from '@/runtime/graphql';
import {openURL} from '@/runtime/links';
import {Photo} from '@/ui/display';
import {KeptRoom, Touchable} from '@/ui/layout';
import {Carousel} from '../carousel/Carousel';
import {StripLoader} from '../frame/StripLoader';
import {labels, reportClick} from '../targets';
import {GET_BANNERS} from './requests';
import {type Banner} from './requests.types';

const HEIGHT = 130;

function openBanner({promotion_name, cta}: Banner, index: number) {
  if (!cta?.link) return;
  reportClick(labels.BANNER, {Campaign_name: promotion_name ?? '', Banner_index: String(index)});
  openURL(cta.link);
}

/** What the marketplace offers its sellers. */
export function BannerContainer() {
  const [{data, loading, error}] = useGQLQuery(GET_BANNERS);
  const banners = data?.homepageBanners?.banners;
  return (
    <KeptRoom name="banners" isWaiting={loading} hasFailed={Boolean(error)}>
      {loading && (
        <View style={styles.slide}>
          <StripLoader height={HEIGHT} />
        </View>
      )}
      {banners && banners.length > 0 && (
        <Carousel
          hasLoneDot
          data={banners}
          renderItem={(banner, index) => (
            <Touchable
              aria-label={`image banner ${index}`}
              onPress={() => openBanner(banner, index)}
              style={styles.slide}>
              <Photo source={{uri: banner.image_url}} resizeMode="cover" style={styles.picture} />
            </Touchable>
          )}
        />
      )}
    </KeptRoom>
  );
}

const styles = StyleSheet.create({
  slide: {paddingBottom: 32},
  picture: {width: '100%', height: HEIGHT, boxShadow: '1px 1px 2px rgba(0,0,0,0.1)'},
});
