/*
 * Lays out the icon set for checking by eye: a tile for each glyph at three sizes on two grounds,
 * then the hamburger and the image icon. The tiles come from the glyphs module itself, so a new
 * export there appears here without a change.
 */
import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import type {IconProps} from '../../icons/createIcon';
import * as glyphs from '../../icons/glyphs';
import {HamburgerIcon} from '../../icons/HamburgerIcon';
import {ImageIcon} from '../../icons/ImageIcon';
import {Row} from '../../layout/Row';
import {Text} from '../../text/Text';
import {TextType} from '../../text/textTypes';
import {OvColors} from '../../theme/colours';
import {Sample} from '../Sample';

/**
 * The cast is unchecked: whatever glyphs exports at run time is rendered as a component with a
 * size, so a helper or constant exported there would break this panel.
 */
const icons = Object.entries(glyphs) as [string, ComponentType<IconProps>][];
/**
 * An inline SVG, percent-encoded to be valid in a URI, so it needs no network.
 */
const picture =
  "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 2 2'%3E%3Cpath fill='teal' d='M0 0h2v2z'/%3E%3C/svg%3E";

export const IconsPanel = () => (
  <>
    <Sample title="At 16, 24 and 48, on white and on blue" inRow>
      {icons.map(([name, Icon]) => (
        <View key={name} style={styles.icon}>
          {[OvColors.White, OvColors.Blue].map(ground => (
            <Row key={ground} spacing={8} style={{backgroundColor: ground}}>
              <Icon size={16} />
              <Icon />
              <Icon size={48} />
            </Row>
          ))}
          <Text type={TextType.CAPTION}>{name}</Text>
        </View>
      ))}
    </Sample>
    <Sample title="HamburgerIcon">
      <View style={styles.menu}>
        <HamburgerIcon />
      </View>
    </Sample>
    <Sample title="ImageIcon: usual size, 60 wide and high" inRow>
      <ImageIcon source={{uri: picture}} />
      <ImageIcon source={{uri: picture}} width={60} height={60} />
    </Sample>
  </>
);

/**
 * flex-start keeps the blue ground as narrow as the icon instead of stretching it across the
 * sample.
 */
const styles = StyleSheet.create({
  icon: {width: 168},
  menu: {alignSelf: 'flex-start', backgroundColor: OvColors.Blue},
});
