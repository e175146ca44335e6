import {StyleSheet, View} from 'react-native';
import {type SupportIssue} from '@/kits/conversation';
import {formatMoment} from '@/ui/format';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

/** Support needs them, and the seller knows them. */
const IGNORED_FIELDS = [
  'SELLER_ID',
  'CHANNEL_NAME',
  'TRACK_ON_PORTAL',
  'CALLBACK_NUMBER',
  'TRACKING_ID',
];

const serverDate = /\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d.\d{3}(?:Z|\+\d{4})/g;

interface AdditionalFieldsProps {
  data: SupportIssue['additionalFields'];
}

/** What else the seller told when the ticket was raised. */
export function AdditionalFields({data}: AdditionalFieldsProps) {
  const fields = (data ?? []).flatMap(({name, value}) =>
    name && !IGNORED_FIELDS.includes(name) && typeof value === 'string' ? [{name, value}] : [],
  );
  if (fields.length === 0) return null;
  return (
    <View style={styles.fields}>
      {fields.map(({name, value}) => (
        <Row key={name} align="flex-start" spacing={8}>
          <Text type={TextType.CAPTION} color={OvColors.Gray5} style={styles.name}>
            {`${name.replaceAll('_', ' ')}:`}
          </Text>
          <Text selectable type={TextType.CAPTION} style={styles.value}>
            {value.replace(serverDate, formatMoment)}
          </Text>
        </Row>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: {gap: 4, padding: 12},
  name: {width: 120},
  value: {flex: 1},
});
