import {StyleSheet} from 'react-native';
import {formatMoment} from '../format/dates';
import {Flex, Row} from '../layout/Row';
import {PressableText} from '../text/PressableText';
import {Text} from '../text/Text';
import {TextType} from '../text/textTypes';
import {OvColors} from '../theme/colours';
import {mayDiscard} from './useUnsaved';

/** What a form holds of an earlier visit. */
export interface Unsent {
  /** Since when, by `useKeptSince`; nothing where all of it is the shop's, or new. */
  since?: number;
  /** Shows the shop's own values again. */
  giveUp: () => void;
}

/** Above a form: what came back in it would pass for what the shop has. */
export const UnsentStrip = ({since, giveUp}: Unsent) =>
  since === undefined ? null : (
    <Row
      aria-live="polite"
      justify="space-between"
      align="center"
      spacing={12}
      style={styles.strip}>
      <Flex>
        <Text type={TextType.CAPTION}>
          {`Not saved yet: what you entered on ${formatMoment(since)}`}
        </Text>
      </Flex>
      <PressableText
        accessibilityLabel="Reset to what the shop has"
        color={OvColors.Blue}
        fontWeight="bold"
        onPress={async () => {
          if (await mayDiscard()) giveUp();
        }}>
        RESET
      </PressableText>
    </Row>
  );

const styles = StyleSheet.create({
  strip: {
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
    backgroundColor: OvColors.YellowLight,
  },
});
