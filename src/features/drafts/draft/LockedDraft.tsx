import {Image, StyleSheet} from 'react-native';
import {Button} from '@/ui/buttons';
import {remoteImage} from '@/ui/format';
import {Column} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

const picture = {uri: remoteImage('error.png')};

const reasons = [
  'This draft is either already Quality Passed',
  'or QC is in progress',
  'It cannot be edited',
];

/** In place of a form that the marketplace has at present, or has accepted. */
export const LockedDraft = ({onLeave}: {onLeave: () => void}) => (
  <Column align="center" spacing={8} style={styles.notice}>
    <Image source={picture} style={styles.picture} />
    <Text role="heading" fontWeight="bold" color={OvColors.Black}>
      Cannot edit draft
    </Text>
    <Column align="center">
      {reasons.map(reason => (
        <Text key={reason}>{reason}</Text>
      ))}
    </Column>
    <Button onPress={onLeave}>Go Back</Button>
  </Column>
);

const styles = StyleSheet.create({
  notice: {margin: 12, padding: 16, borderWidth: 1, borderRadius: 4, borderColor: OvColors.Coral},
  picture: {width: 100, height: 100},
});
