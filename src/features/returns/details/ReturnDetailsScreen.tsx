import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import {type ReturnItem} from '@/kits/returns';
import {type FromLink, type ReturnsScreens, type ScreenProps} from '@/routes';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {isRecord} from '@/runtime/util';
import {useAreaStack} from '@/shell/navigation';
import {CardLayout, DividerComponent, ListingCardContent} from '@/ui/display';
import {fixImageUrl, getUrl, rupees} from '@/ui/format';
import {Row} from '@/ui/layout';
import {Page, TitledPage} from '@/ui/page';
import {PressableText, Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {DetailsCard} from './DetailsCard';

const tracker = registerPage('Returns', 'ReturnDetail');

/** A return in full. */
function Details({returned}: {returned: ReturnItem}) {
  const navigation = useNavigation();
  const {listing, order, service_profile, user_comment} = returned;
  const isShippedBySeller = !!service_profile && service_profile !== 'ofs';

  const openOrder = () => {
    tracker.target('ViewOrderDetails').click();
    // On top of this screen, also where the orders are open below it: the seller comes back here.
    const search_term = order?.order_item_id ?? '';
    navigation.navigate('Orders', {screen: 'OrderSearch', params: {search_term}});
  };

  return (
    <TitledPage title={`Return ID: ${returned.return_id}`} tracker={tracker}>
      <Page.Scroll contentContainerStyle={styles.content}>
        <CardLayout>
          <ListingCardContent
            imageUrl={getUrl(fixImageUrl(listing?.image_url))}
            style={styles.listing}>
            <Text type={TextType.SUBTITLE}>{listing?.title}</Text>
            <Text>{listing?.sub_title}</Text>
          </ListingCardContent>
          {isShippedBySeller && (
            <>
              <DividerComponent />
              <Row justify="flex-end">
                <PressableText type={TextType.SUBHEAD} color={OvColors.Blue} onPress={openOrder}>
                  VIEW ORDER DETAILS
                </PressableText>
              </Row>
            </>
          )}
        </CardLayout>
        <DetailsCard
          rows={{
            'RETURN ID': returned.return_id,
            'SKU ID': listing?.sku_id,
            PRICE: rupees(returned.total_value),
          }}
        />
        <DetailsCard
          title="BUYER DETAILS"
          rows={{
            'TRACKING ID': returned.tracking_id,
            'RETURN TYPE': returned.return_type,
            'REQUEST TYPE': returned.request_type,
            'REQUEST DATE': returned.requested_date_display,
            'DELIVERED DATE': order?.delivered_date_display,
            'RETURN REASON': (
              <>
                {returned.return_reason || '-'}
                {user_comment && <Text style={styles.comment}>{`\n"${user_comment}"`}</Text>}
              </>
            ),
          }}
        />
      </Page.Scroll>
    </TitledPage>
  );
}

/** Only a list knows a return: whoever comes by a link is led to the lists. */
function UnknownReturn() {
  const stack = useAreaStack<ReturnsScreens>();
  useEffect(() => {
    // Once the stack has set up the link's screens: that would undo an earlier step.
    const leaving = setTimeout(() => stack.popTo('ReturnsHome'));
    return () => clearTimeout(leaving);
  }, [stack]);
  return null;
}

type Props = ScreenProps<FromLink<ReturnsScreens['ReturnDetails']>>;

export default withScreenTracking(function ReturnDetails({route}: Props) {
  const returned = route.params?.data;
  return isRecord(returned) ? <Details returned={returned} /> : <UnknownReturn />;
}, tracker);

const styles = StyleSheet.create({
  content: {paddingHorizontal: 8, paddingVertical: 4},
  listing: {marginTop: 0},
  comment: {fontStyle: 'italic'},
});
