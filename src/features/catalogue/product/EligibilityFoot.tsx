import {StyleSheet} from 'react-native';
import {useAppNavigator} from '@/shell/navigation';
import {Button} from '@/ui/buttons';
import {ErrorIcon} from '@/ui/icons';
import {Column, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type Eligibility} from './eligibility';
import {type ProductSummary} from './requests';
import {targets, tracker} from './targets';

const looks = {
  none: {backgroundColor: OvColors.Gray0, color: OvColors.Black},
  warn: {backgroundColor: OvColors.Gray0, color: OvColors.Black},
  error: {backgroundColor: OvColors.red, color: OvColors.White},
  success: {backgroundColor: OvColors.Meadow, color: OvColors.White},
};

interface EligibilityFootProps {
  eligibility: Eligibility;
  product: ProductSummary;
}

/** Leads to selling the product, or says what stands in the way. */
export function EligibilityFoot({eligibility, product}: EligibilityFootProps) {
  const [, {goToListings}] = useAppNavigator();
  const {look, message, action} = eligibility;
  const {backgroundColor, color} = looks[look];
  const vertical = product.vertical ?? '';
  const actions = {
    'START SELLING': {
      target: targets.START_SELLING,
      open: () => goToListings({screen: 'StartSelling', params: {osn: product.osn ?? ''}}),
    },
    'APPLY FOR BRAND APPROVAL': {
      target: targets.APPLY_BRAND_APPROVAL,
      open: () =>
        goToListings({screen: 'BrandApprovalForm', params: {vertical, brand: product.brand ?? ''}}),
    },
    'APPLY FOR VERTICAL APPROVAL': {
      target: targets.APPLY_VERTICAL_APPROVAL,
      open: () => goToListings({screen: 'BrandApprovalForm', params: {vertical}}),
    },
  };
  const act = () => {
    if (!action) return;
    tracker.target(actions[action].target).click();
    actions[action].open();
  };
  return (
    <Column spacing={12} style={[styles.foot, {backgroundColor}]}>
      <Row spacing={8}>
        {look === 'warn' ? <ErrorIcon color={OvColors.Gray4} /> : null}
        <Text color={color} style={styles.message}>
          {message}
        </Text>
      </Row>
      {action ? (
        <Button fullWidth onPress={act}>
          {action}
        </Button>
      ) : null}
    </Column>
  );
}

const styles = StyleSheet.create({
  foot: {padding: 12, borderRadius: 4},
  message: {flexShrink: 1},
});
