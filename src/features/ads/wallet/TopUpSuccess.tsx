import {DottedDivider} from '@/ui/display';
import {RemoteImages} from '@/ui/format';
import {Column, Container} from '@/ui/layout';
import {ImageRow, TitleText} from '@/ui/overlays';
import {LineItem} from '../shared/LineItem';

interface TopUpSuccessProps {
  title: string;
  /** What was added, or is left where it came from. */
  label: string;
  value: string;
}

export const TopUpSuccess = ({title, ...sum}: TopUpSuccessProps) => (
  <Container>
    <Column spacing={12}>
      <TitleText>{title}</TitleText>
      <ImageRow source={{uri: RemoteImages.WALLET_TOPUP_SUCCESS}} size={112} />
      <DottedDivider />
      <LineItem {...sum} />
    </Column>
  </Container>
);
