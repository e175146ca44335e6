import {type NavigationProp, useNavigation} from '@react-navigation/native';
import {type PaymentsScreens} from '@/routes';

/** The way to the other screens of the payments. */
export function usePaymentsNavigator() {
  const {navigate} = useNavigation<NavigationProp<PaymentsScreens>>();
  return {
    goTotransactionList: (actionLink: string) => navigate('TransactionsList', {actionLink}),
    goTotransactionDetail: (actionLink: string) => navigate('TransactionDetail', {actionLink}),
    goToTransactionDetailOrder: (params: PaymentsScreens['TransactionDetailOrder']) =>
      navigate('TransactionDetailOrder', params),
    goToFeeBreakup: (actionLink: string) => navigate('FeeBreakup', {actionLink}),
  };
}
