import {StyleSheet} from 'react-native';
import {AvatarLoader, ListingsCard, TextLoader} from '@/ui/display';
import {Column, Row} from '@/ui/layout';
import {OvColors} from '@/ui/theme';

/** Where a recommendation will stand. */
export const RecoLoading = () => (
  <ListingsCard style={styles.card}>
    <Row align="flex-start" justify="flex-start" spacing={12}>
      <AvatarLoader size={48} />
      <Column spacing={12}>
        <TextLoader chars={35} />
        <TextLoader chars={20} />
        <TextLoader chars={20} />
      </Column>
    </Row>
  </ListingsCard>
);

const styles = StyleSheet.create({
  card: {marginTop: 8, borderWidth: 1, borderColor: OvColors.GrayLight, borderRadius: 12},
});
