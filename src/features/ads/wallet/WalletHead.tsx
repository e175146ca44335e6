/*
 * Shows the total of the wallet and, beneath it, the amount from each source with plus signs
 * between. The total is the wallet's own figure and is not added up here, so the parts need not
 * match it if the wallet holds a source outside the table.
 */
import {StyleSheet} from 'react-native';
import {type AdsWalletBalance, type WalletFundSource} from '@/kits/ads';
import {shortRupees} from '@/ui/format';
import {AddIcon} from '@/ui/icons';
import {Column, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {ActionItemButton} from '../shared/Actions';

/**
 * The order here is the order on the screen, and each source may appear once, as it is also the
 * React key.
 */
const figures: {title: string; source: WalletFundSource}[] = [
  {title: 'Free credits', source: 'FREE_CREDIT'},
  {title: 'Topup', source: 'NET_BANKING'},
  {title: 'COD', source: 'COD'},
];

/** A wallet that was never filled may come without its compartments. */
function amountIn(wallet: AdsWalletBalance | null, source: WalletFundSource): number | undefined {
  // Without a wallet the amount is unknown, which is kept apart from 0.
  if (!wallet) return undefined;
  const item = wallet.wallet_items?.find(({fund_source}) => fund_source === source);
  // A wallet with only a COD item of 250 gives 0, 0 and 250. Should a source come twice, the first
  // item counts.
  return item?.available_amount ?? 0;
}

interface WalletHeadProps {
  wallet: AdsWalletBalance | null;
  /** Missing where money can't be added. */
  onAddMoney?: () => void;
}

/** What is in the ads wallet, and where it came from. */
export const WalletHead = ({wallet, onAddMoney}: WalletHeadProps) => (
  <Column spacing={12} style={styles.head}>
    <Column>
      <Text>Available Balance</Text>
      <Text type={TextType.BIGHEADER} fontWeight="bold">
        {shortRupees(wallet?.available_amount, 2)}
      </Text>
    </Column>
    <Row justify="space-between" ItemSeparator={PlusSign}>
      {figures.map(({title, source}) => (
        <Column key={source}>
          <Text type={TextType.CAPTION} color={OvColors.Gray5}>
            {title}
          </Text>
          <Text color={OvColors.Black} fontWeight="bold">
            {shortRupees(amountIn(wallet, source), 2)}
          </Text>
        </Column>
      ))}
    </Row>
    {onAddMoney && (
      <Row>
        <ActionItemButton Icon={AddIcon} label="ADD MONEY" onPress={onAddMoney} />
      </Row>
    )}
  </Column>
);

/**
 * May stand below WalletHead because it is read only at render, when the module has been
 * evaluated.
 */
const PlusSign = () => <AddIcon size={16} />;

const styles = StyleSheet.create({
  head: {
    padding: 12,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
    backgroundColor: OvColors.White,
  },
});
