import {StyleSheet} from 'react-native';
import {type PickupLocation} from '@/kits/pickupLocations';
import {useGQLQuery} from '@/runtime/graphql';
import {Button} from '@/ui/buttons';
import {DividerComponent, Failure, Loader} from '@/ui/display';
import {ChevronRight} from '@/ui/icons';
import {Container, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {DrawerHeader} from './DrawerHeader';
import {OtcSection} from './OtcSection';
import {GET_OTC} from './requests';

const sizes = [
  {id: 'NON_LARGE', title: 'Non-Large Orders:'},
  {id: 'LARGE', title: 'Large Orders:'},
];

interface OtcModalProps {
  selectedWh: PickupLocation;
  onWhChange: () => void;
  onClose: () => void;
}

/** The codes of one warehouse. Each is good once, so they are asked for whenever this opens. */
export function OtcModal({selectedWh, onWhChange, onClose}: OtcModalProps) {
  const [{data, loading, refetching, error}, {fetch}] = useGQLQuery(GET_OTC, {
    variables: {locationId: selectedWh.id, flow: 'FORWARD_RETURN'},
    fetchPolicy: 'no-cache',
    changes: 'nothing if sent twice',
  });
  const codes = data?.otcDetails;
  const hasFailed = !loading && (Boolean(error) || !codes || codes.has_error === true);
  // Where one could not be made, the others are good; nobody knows whether nothing is scheduled.
  const shown = sizes.filter(
    ({id}) => !hasFailed || codes?.otc_details?.some(({type, otc}) => type === id && otc),
  );

  return (
    <Container scrollable style={styles.view}>
      <DrawerHeader title="Pickup & Returns OTC" onClose={onClose} />
      <Text>warehouse</Text>
      <Row justify="space-between">
        <Text style={styles.name}>{selectedWh.label}</Text>
        <Button variant="text" onPress={onWhChange}>
          <Row spacing={4}>
            <Text color={OvColors.Blue} fontWeight="600">
              Change location
            </Text>
            <ChevronRight size={10} color={OvColors.Blue} />
          </Row>
        </Button>
      </Row>
      <DividerComponent />
      {shown.map(size => (
        <OtcSection key={size.id} {...size} details={codes?.otc_details} loading={loading} />
      ))}
      {hasFailed &&
        (refetching ? (
          <Loader />
        ) : (
          <Failure inline message="Unable to load the OTC" onRetry={fetch} />
        ))}
    </Container>
  );
}

const styles = StyleSheet.create({
  view: {paddingTop: 0, paddingHorizontal: 16, paddingBottom: 16},
  name: {flexShrink: 1},
});
