import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import {useStore} from '@/runtime/storage';
import {sellerStore} from '@/runtime/stores';
import {portalImage} from '@/ui/format';
import {HtmlBlock, readHtml} from '@/ui/html';
import {Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {type TextStory} from '../requests.types';

/** The main words. A heading in them is the figure that it is all about. */
const Primary = ({html}: {html: string}) =>
  readHtml(html).map((block, index) => {
    if (block.kind !== 'text') return <HtmlBlock key={index} block={block} />;
    const words = block.runs.map(({text}) => text).join('');
    const isFigure = block.runs.some(({look}) => look?.fontSize);
    return (
      <Text
        key={index}
        numberOfLines={isFigure ? 1 : undefined}
        style={isFigure ? styles.figure : styles.words}>
        {words}
      </Text>
    );
  });

/** A year's figure on a card with the shop's name. */
export function CardStory({data}: {data: TextStory['data']}) {
  const shopName = useStore(sellerStore, ({sellerData}) => sellerData?.profile?.display_name);
  return (
    <View style={styles.screen}>
      <Image source={data?.backGroundImage} contentFit="contain" style={StyleSheet.absoluteFill} />
      <Image
        source={portalImage('OrvantaStallwickLogo.png')}
        contentFit="contain"
        style={styles.logo}
      />
      <View style={styles.card}>
        <Row justify="space-between" spacing={8} style={styles.header}>
          <Text fontWeight="500" numberOfLines={1} style={styles.name}>
            {shopName}
          </Text>
          <Image
            source={portalImage('orvantaKinnaboLogo.png')}
            contentFit="contain"
            style={styles.logos}
          />
        </Row>
        <View style={styles.body}>
          {data?.title && <Text style={styles.title}>{data.title}</Text>}
          {data?.dataPrimary && <Primary html={data.dataPrimary} />}
          {data?.dataSecondary?.map((line, index) => (
            <Text key={index} color="#696969">
              {line}
            </Text>
          ))}
          {data?.dataTertiary?.map((line, index) => (
            <Text key={index} color="#fc4c50">
              {line}
            </Text>
          ))}
          <Image source={data?.image} contentFit="contain" style={styles.picture} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  logo: {position: 'absolute', top: 10, left: 20, width: 150, height: 150},
  card: {
    width: '75%',
    height: 400,
    borderRadius: 10,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 8px rgba(0,0,0,0.3)',
  },
  header: {
    minHeight: 46,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: '#EEEEEE',
  },
  name: {flex: 1},
  logos: {width: 80, height: 30},
  body: {flex: 1, gap: 6, padding: 20},
  title: {fontWeight: '500', lineHeight: 17},
  words: {fontWeight: '500', lineHeight: 17, color: '#696969'},
  figure: {maxWidth: 300, fontSize: 30, lineHeight: 35, color: '#762ac7'},
  // As high as the words leave room for.
  picture: {flex: 1, maxHeight: 200, width: 200, alignSelf: 'center'},
});
