import {ScrollView, StyleSheet} from 'react-native';
import {useGQLQuery} from '@/runtime/graphql';
import {Loader} from '@/ui/display';
import {RenderHTML} from '@/ui/html';
import {ModalWrapper} from '@/ui/overlays';
import {Text} from '@/ui/text';
import {PROMTIONTNC_QUERY} from './requests';

interface TermsModalProps {
  offerId: string;
  visible: boolean;
  onDismiss: () => void;
}

/** An offer's terms of use. */
export const TermsModal = ({offerId, visible, onDismiss}: TermsModalProps) => (
  <ModalWrapper headerTitle="Terms of Use" visible={visible} onDismiss={onDismiss}>
    <ScrollView contentContainerStyle={styles.terms}>
      <Terms offerId={offerId} />
    </ScrollView>
  </ModalWrapper>
);

/** Asked for as they are opened, and again where they are still missing. */
function Terms({offerId}: {offerId: string}) {
  const [{data, loading}] = useGQLQuery(PROMTIONTNC_QUERY, {
    variables: {offerPgId: offerId},
    stands: true,
  });
  const terms = data?.promotions_getPromtionsTnC?.tnc;
  if (loading) return <Loader />;
  return terms ? <RenderHTML html={terms} /> : <Text>Oops... Something went wrong!</Text>;
}

const styles = StyleSheet.create({terms: {padding: 16}});
