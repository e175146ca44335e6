import {Image, StyleSheet} from 'react-native';
import {DottedDivider} from '@/ui/display';
import {RemoteImages, rupees, shortRupees} from '@/ui/format';
import {Column, Container} from '@/ui/layout';
import {TitleText} from '@/ui/overlays';
import {LineItem} from '../shared/LineItem';

const Success = ({title}: {title: string}) => (
  <Column align="center" spacing={16}>
    <TitleText>{title}</TitleText>
    <Image
      source={{uri: RemoteImages.WALLET_TOPUP_SUCCESS}}
      accessible={false}
      resizeMode="contain"
      style={styles.picture}
    />
  </Column>
);

export const PAID = 'Wallet Topup via NetBanking was Successful!';

/** The bank may have booked an earlier payment than the latest. */
export const WalletTopupPGSuccess = ({amount}: {amount: number}) => (
  <Container>
    <Column spacing={16}>
      <Success title={PAID} />
      <DottedDivider />
      <LineItem label="Added" value={rupees(amount)} />
    </Column>
  </Container>
);

/** Without a figure when nobody knew the balance before. */
export const WalletTopupFromCODSuccess = ({remainingBalance}: {remainingBalance?: number}) => (
  <Container>
    <Column spacing={16}>
      <Success title="Wallet top up successful!" />
      <DottedDivider />
      <LineItem label="Remaining COD Balance" value={shortRupees(remainingBalance)} />
    </Column>
  </Container>
);

const styles = StyleSheet.create({picture: {width: 100, height: 112}});
