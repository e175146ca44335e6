import {StyleSheet, type TextStyle, View, type ViewProps} from 'react-native';
import {type Optional} from '@/runtime/net';
import {ImageIcon} from '@/ui/icons';
import {Flex, Row, WithPress} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

export type InsightsCardData = Optional<{
  type: string;
  /** Address of a picture. */
  icon: string;
  /** The pieces of one text, each with its own weight. */
  textList: {text: string; type?: string | null}[];
  action: {title: string};
}>;

interface Colours {
  background: string;
  text: string;
  action: string;
}

const usual: Colours = {background: OvColors.White, text: OvColors.Black, action: OvColors.Blue};

const colours: Readonly<Record<string, Colours | undefined>> = {
  // White can't be read on yellow.
  WARNING: {background: OvColors.YellowBrand, text: OvColors.Black, action: OvColors.Black},
  CRITICAL: {background: OvColors.CoralDark, text: OvColors.White, action: OvColors.White},
};

interface InsightsCardProps extends ViewProps {
  data: InsightsCardData;
}

function Tile({data: {type, icon, textList, action}, style, ...rest}: InsightsCardProps) {
  const {background, text, action: actionColour} = colours[type ?? ''] ?? usual;
  return (
    <Row
      {...rest}
      align="flex-start"
      spacing={8}
      style={[styles.tile, {backgroundColor: background}, style]}>
      {icon && <ImageIcon source={{uri: icon}} />}
      <Flex>
        <Text color={text}>
          {textList?.map((piece, index) => (
            <Text key={index} color={text} fontWeight={piece.type as TextStyle['fontWeight']}>
              {piece.text}
            </Text>
          ))}
        </Text>
        {action && (
          <Text
            type={TextType.CAPTION}
            color={actionColour}
            fontWeight="bold"
            style={styles.action}>
            {action.title}
          </Text>
        )}
      </Flex>
    </Row>
  );
}
Tile.displayName = 'InsightsCard';

/** A short piece of news in a strip of its like, and what to do about it. */
export const InsightsCard = WithPress(Tile);

/** Where a piece of news will stand. */
export const InfoCardLoading = () => <View style={[styles.tile, styles.loading]} />;

const styles = StyleSheet.create({
  tile: {
    width: 292,
    padding: 12,
    borderWidth: 1,
    borderColor: OvColors.GrayBottomBorder,
    borderRadius: 4,
  },
  loading: {height: 100, backgroundColor: '#EEEEEE'},
  action: {marginTop: 8, textAlign: 'right', textTransform: 'uppercase'},
});
