import {StyleSheet} from 'react-native';
import {InfoIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {DNE_UNSUPPORTED_ERROR_MSG} from '../shared/messages';
import {type ReturnLine} from '../shared/requests.types';

/** Below returns of which one can't be claimed for here. */
export const KeptByBuyerNote = ({lines}: {lines: ReturnLine[]}) =>
  lines.some(({shipment_expectation}) => shipment_expectation === 'dont_expect') && (
    <Row justify="flex-start" spacing={8} style={styles.note}>
      <InfoIcon size={18} color={OvColors.Black} />
      <Text color={OvColors.Black} style={styles.text}>
        {DNE_UNSUPPORTED_ERROR_MSG}
      </Text>
    </Row>
  );

const styles = StyleSheet.create({note: {marginTop: 12}, text: {flexShrink: 1}});
