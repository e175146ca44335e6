import {StyleSheet} from 'react-native';
import {TextLoader} from '@/ui/display';
import {Column, Row, SideBySide} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type OtcDetail} from './requests.types';

interface OtcSectionProps {
  /** The size of the parcels. */
  id: OtcDetail['type'];
  title: string;
  details: readonly OtcDetail[] | null | undefined;
  loading: boolean;
}

/** The codes for parcels of one size: for those that leave, and for returns. */
export function OtcSection({id, title, details, loading}: OtcSectionProps) {
  const codeFor = (flow: OtcDetail['flow']) =>
    details?.findLast(detail => detail.type === id && detail.flow === flow)?.otc;
  const codes = [
    {label: 'Pickup OTC', code: codeFor('FORWARD')},
    {label: 'Return OTC', code: codeFor('RETURN')},
  ].filter(({code}) => code);

  return (
    <Column spacing={8} style={styles.section}>
      <Text fontWeight="600">{title}</Text>
      {loading ? (
        <TextLoader style={styles.loader} />
      ) : (
        <SideBySide room={140} spacing={10}>
          {codes.map(({label, code}) => (
            <Row key={label} justify="center" spacing={8} style={styles.pill}>
              <Text>{label}</Text>
              <Text fontWeight="600">{code}</Text>
            </Row>
          ))}
          {codes.length === 0 && (
            <Row justify="center" style={styles.pill}>
              <Text>No pickups or returns scheduled yet</Text>
            </Row>
          )}
        </SideBySide>
      )}
    </Column>
  );
}

const styles = StyleSheet.create({
  section: {marginVertical: 8},
  loader: {width: '100%'},
  pill: {flexGrow: 1, minHeight: 44, borderRadius: 8, backgroundColor: OvColors.GrayBackground},
});
