import {type ReactNode} from 'react';
import {Image, ScrollView, StyleSheet, View} from 'react-native';
import {useLoadOnce} from '@/runtime/net';
import {getUrl} from '@/ui/format';
import {Column, PressableColumn, scrollsByKeys} from '@/ui/layout';
import {ask} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {fetchVerticalGuideline, type Guideline} from './requests';
import {VerticalDrawer} from './VerticalDrawer';

const PICTURE = 90;

interface ProductStripProps {
  guidelines: Guideline[];
  /** With it the products can be pressed. */
  onPress?: (guideline: Guideline, url?: string | null) => void;
}

const ProductStrip = ({guidelines, onPress}: ProductStripProps) => (
  <ScrollView
    {...scrollsByKeys}
    horizontal
    nestedScrollEnabled
    showsHorizontalScrollIndicator={false}>
    {guidelines.flatMap(guideline =>
      (guideline.image_info ?? []).map(({tag, url}, index) => (
        <PressableColumn
          key={`${guideline.vertical_name} ${index}`}
          align="center"
          spacing={4}
          style={[styles.tile, onPress && styles.choice]}
          onPress={onPress && (() => onPress(guideline, url))}>
          <Text
            type={TextType.CAPTION}
            maxFontSizeMultiplier={1.8}
            numberOfLines={2}
            style={styles.tag}>
            {tag}
          </Text>
          <Image
            source={{uri: getUrl(url, {width: PICTURE, height: PICTURE})}}
            resizeMode="contain"
            accessible={false}
            style={styles.picture}
          />
        </PressableColumn>
      )),
    )}
  </ScrollView>
);

const Heading = ({children}: {children: ReactNode}) => (
  <Text role="heading" fontWeight="bold" color={OvColors.Black}>
    {children}
  </Text>
);

interface GuidelinesProps {
  verticalName?: string;
  displayName: string;
  /** The seller wants to sell in another vertical. */
  onSell: (verticalName: string) => void;
}

/** Shows by examples which products belong to a vertical, and which to others. */
export function Guidelines({verticalName, displayName, onSell}: GuidelinesProps) {
  const guidelines =
    useLoadOnce(fetchVerticalGuideline, verticalName).data?.vertical_guidelines ?? [];
  const allowed = guidelines.filter(({vertical_name}) => vertical_name === verticalName);
  const notAllowed = guidelines.filter(({vertical_name}) => vertical_name !== verticalName);

  const showVertical = async (guideline: Guideline, url?: string | null) => {
    const isWanted = await ask<true>(answer => (
      <VerticalDrawer guideline={guideline} url={url} onSellClick={() => answer(true)} />
    ));
    if (isWanted) onSell(guideline.vertical_name);
  };

  return (
    <>
      {allowed.some(({image_info}) => (image_info ?? []).length > 1) ? (
        <Column spacing={8}>
          <Heading>{`Products allowed in "${displayName}"`}</Heading>
          <ProductStrip guidelines={allowed} />
        </Column>
      ) : null}
      {notAllowed.some(({image_info}) => image_info?.length) ? (
        <View style={styles.others}>
          <Text>Not what you want to sell?</Text>
          <Heading>Do you have any of these products instead?</Heading>
          <ProductStrip guidelines={notAllowed} onPress={showVertical} />
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  tile: {width: 130, padding: 8, marginRight: 8, backgroundColor: OvColors.White},
  choice: {borderWidth: StyleSheet.hairlineWidth, borderRadius: 4, borderColor: OvColors.Gray2},
  tag: {minHeight: 32, textAlign: 'center'},
  picture: {width: PICTURE, height: PICTURE},
  others: {gap: 8, padding: 12, borderRadius: 4, backgroundColor: OvColors.Gray0},
});
