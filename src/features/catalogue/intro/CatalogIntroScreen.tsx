import {useRef, useState} from 'react';
import {Image, ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {Button} from '@/ui/buttons';
import {createPressableIcon} from '@/ui/icons';
import {Row, scrollsByKeys, useDimensions} from '@/ui/layout';
import {Page, useWayBack} from '@/ui/page';
import {PressableText, Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {slides} from './slides';

const ArrowRightIcon = createPressableIcon('ArrowRightIcon', 'Next', {
  path: 'M12 4l-1.41 1.41L16.17 11H4v2h12.17l-5.58 5.59L12 20l8-8z',
  fill: () => OvColors.White,
});

/** Introduces sellers to listing products with their phone. */
export default function CatalogIntroScreen() {
  const goBack = useWayBack();
  const {width, height} = useWindowDimensions();
  const [{safeAreaInsets}] = useDimensions();
  const [current, setCurrent] = useState(0);
  const list = useRef<ScrollView>(null);
  const isLast = current === slides.length - 1;
  const foot = 16 + safeAreaInsets.bottom;

  return (
    <Page statusBarStyle={{barBackgroundColor: slides[current].backgroundColor}}>
      <ScrollView
        {...scrollsByKeys}
        ref={list}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={({nativeEvent}) => setCurrent(Math.round(nativeEvent.contentOffset.x / width))}
        style={styles.slides}>
        {slides.map(({text, image, backgroundColor}) => (
          <View
            key={text}
            style={[styles.slide, {width, backgroundColor, paddingBottom: foot + 56}]}>
            <Image
              source={image}
              resizeMode="contain"
              accessible={false}
              style={[styles.image, {width: width - 48, height: height / 2}]}
            />
            <Text type={TextType.TITLE} fontWeight="500" color={OvColors.White} style={styles.text}>
              {text}
            </Text>
          </View>
        ))}
      </ScrollView>
      <View style={[styles.foot, {bottom: foot}]}>
        {isLast ? (
          <Button variant="outline" fullWidth onPress={goBack}>
            GET STARTED
          </Button>
        ) : (
          <Row justify="space-between">
            <PressableText color={OvColors.White} onPress={goBack}>
              Skip
            </PressableText>
            <Row spacing={8} aria-hidden>
              {slides.map(({text}, index) => (
                <View key={text} style={[styles.dot, index === current && styles.currentDot]} />
              ))}
            </Row>
            <ArrowRightIcon
              touchableStyle={styles.next}
              onPress={() => list.current?.scrollTo({x: (current + 1) * width})}
            />
          </Row>
        )}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  slides: {flex: 1},
  slide: {flexGrow: 1, alignItems: 'center', paddingTop: 12, paddingHorizontal: 24},
  image: {flexShrink: 1},
  text: {lineHeight: 28, textAlign: 'center'},
  foot: {position: 'absolute', left: 20, right: 20},
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: 'rgba(0,0,0,0.2)'},
  currentDot: {backgroundColor: OvColors.White},
  next: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: 'rgba(0,0,0,0.2)',
  },
});
