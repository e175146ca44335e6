import {type StyleProp, type ViewStyle} from 'react-native';
import {Row} from '../layout/Row';
import {OvColors} from '../theme/colours';

interface PlaceholderProps {
  width: number;
  height: number;
  radius?: number;
  style?: StyleProp<ViewStyle>;
}

/** A grey box where something is still loading. */
export const Placeholder = ({width, height, radius, style}: PlaceholderProps) => (
  <Row style={[{width, height, borderRadius: radius, backgroundColor: OvColors.Gray1}, style]} />
);

interface TextLoaderProps {
  /** About how long the text will be. */
  chars?: number;
  width?: number;
  style?: StyleProp<ViewStyle>;
}

export const TextLoader = ({chars = 10, width, style}: TextLoaderProps) => (
  <Placeholder width={width ?? chars * 6} height={20} style={style} />
);

export const AvatarLoader = ({size = 48, style}: {size?: number; style?: StyleProp<ViewStyle>}) => (
  <Placeholder width={size} height={size} radius={size} style={style} />
);
