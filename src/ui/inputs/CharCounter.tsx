/*
 * Shows how much of a limit is used: 'NK-204' with a limit of 10 gives 6/10.
 */
import type {StyleProp, ViewStyle} from 'react-native';
import {Row} from '../layout/Row';
import {Text} from '../text/Text';

interface CharCounterProps {
  value?: string;
  /** Without a limit nothing is shown. */
  charLimit?: number;
  style: StyleProp<ViewStyle>;
}

/**
 * Counts UTF-16 units, so an emoji may count as two. A limit of 0 is still a limit and is shown.
 */
export const CharCounter = ({value = '', charLimit, style}: CharCounterProps) =>
  charLimit === undefined ? null : (
    <Row justify="flex-end" style={style}>
      <Text>
        {value.length}/{charLimit}
      </Text>
    </Row>
  );
