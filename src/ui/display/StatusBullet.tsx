import {StyleSheet, View} from 'react-native';
import {Row, type RowProps} from '../layout/Row';
import {styled} from '../layout/styled';
import {Text, type TextProps} from '../text/Text';
import {useTheme} from '../theme/ThemeProvider';
import type {Theme} from '../theme/themes';

export enum StatusType {
  FAILURE,
  INFO,
  SUCCESS,
}

const bulletStyles = ({core, text}: Theme) => {
  const tint = `${core.primary}0A`;
  return {
    ...StyleSheet.create({
      bullet: {
        paddingHorizontal: 8,
        paddingVertical: 4,
        borderRadius: 24,
        borderWidth: 1,
        borderStyle: 'solid',
        borderColor: tint,
        backgroundColor: tint,
      },
    }),
    colours: {
      [StatusType.FAILURE]: text.error,
      [StatusType.INFO]: text.medium,
      [StatusType.SUCCESS]: text.success,
    },
  };
};

function Bullet({style, ...rest}: RowProps) {
  const [{style: styles}] = useTheme(bulletStyles);
  return <Row {...rest} style={[styles.bullet, style]} />;
}

interface BulletTextProps extends TextProps {
  status?: StatusType;
}

function BulletText({status = StatusType.INFO, color, style, ...rest}: BulletTextProps) {
  const [{style: styles}] = useTheme(bulletStyles);
  return <Text {...rest} color={color || styles.colours[status]} style={style} />;
}

/** A pill. */
export const StatusBullet = Object.assign(Bullet, {
  /** Stands before the text. */
  Icon: styled(View, {marginRight: 8}, 'StatusBullet.Icon'),
  Text: BulletText,
});
