import {ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Touchable} from '../layout/Touchable';
import {Row} from '../layout/Row';
import {WithPress} from '../layout/WithPress';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';
import {GetReadableSize} from './GetReadableSize';

enum TYPE {
  DEFAULT,
  SUCCESS,
  ERROR,
}

const looks: Record<TYPE, ViewStyle> = {
  [TYPE.DEFAULT]: {borderColor: OvColors.Gray2, backgroundColor: OvColors.Gray1},
  [TYPE.SUCCESS]: {
    borderColor: OvColors.MeadowLight,
    backgroundColor: OvColors.GreenLight,
  },
  [TYPE.ERROR]: {borderColor: OvColors.YellowOrange, backgroundColor: OvColors.YellowOrangeLight},
};

interface AttachmentRowProps {
  fileName: string;
  /** In bytes. */
  size?: number;
  /** What can be done with the file, such as `{Remove: () => ...}`. */
  actions?: Readonly<Record<string, () => void>>;
  type?: TYPE;
  /** 0 gives the name all the free room. */
  maxFileNameWidth?: number;
  /** On its way. */
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
}

function FileRow({
  fileName,
  size,
  actions = {},
  type = TYPE.DEFAULT,
  maxFileNameWidth = 180,
  loading = false,
  style,
}: AttachmentRowProps) {
  return (
    <Row justify="space-between" style={[styles.row, looks[type], style]}>
      <Row justify="flex-start" style={styles.file}>
        <View
          style={[styles.name, maxFileNameWidth ? {maxWidth: maxFileNameWidth} : styles.filling]}>
          <Text numberOfLines={1} ellipsizeMode="tail" style={styles.nameText}>
            {fileName}
          </Text>
        </View>
        {!!size && <Text style={styles.size}>{GetReadableSize(size)}</Text>}
      </Row>
      {loading && <ActivityIndicator />}
      {Object.entries(actions).map(([action, act]) => (
        <Touchable
          key={action}
          aria-label={`${action} ${fileName}`}
          hitSlop={slop}
          onPress={act}
          style={styles.actionButton}>
          <Text style={styles.action}>{action}</Text>
        </Touchable>
      ))}
    </Row>
  );
}
FileRow.displayName = 'AttachmentRow';

// Narrower at the sides, where the next action begins.
const slop = {top: 12, bottom: 12, left: 8, right: 8};

/** A picked or uploaded file and what can be done with it. */
export const AttachmentRow = Object.assign(WithPress(FileRow), {TYPE});

const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    marginTop: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 2,
  },
  // Whatever else there is stands at the end.
  file: {flex: 1, flexWrap: 'wrap', columnGap: 8},
  filling: {flex: 1},
  name: {flexShrink: 1},
  nameText: {color: OvColors.Blue, fontSize: 14, lineHeight: 24},
  size: {fontSize: 12, lineHeight: 24},
  actionButton: {marginLeft: 16},
  action: {textDecorationLine: 'underline'},
});
