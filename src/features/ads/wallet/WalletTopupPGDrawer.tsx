import {Button} from '@/ui/buttons';
import {Loader} from '@/ui/display';
import {FieldError} from '@/ui/inputs';
import {DrawerContent} from '@/ui/overlays';
import {Text} from '@/ui/text';

interface WalletTopupPGDrawerProps {
  /** Why there is no payment, or none any more. */
  problem?: string;
  /** What the seller reads while there is no problem. */
  waitingFor?: string;
  /** Missing where the app tries again by itself. */
  onRetry?: false | (() => void);
  onBack: () => void;
}

/** Before the bank's page, and after one where the seller has not paid. */
export const WalletTopupPGDrawer = ({
  problem,
  waitingFor = 'Please wait while we redirect you to Payment Gateway',
  onRetry,
  onBack,
}: WalletTopupPGDrawerProps) => (
  <DrawerContent title="Wallet Topup via Netbanking" onBack={onBack}>
    {problem ? (
      <FieldError type="error" msg={problem} />
    ) : (
      <>
        <Loader />
        <Text style={{textAlign: 'center'}}>{waitingFor}</Text>
      </>
    )}
    {problem && onRetry && (
      <Button variant="text" onPress={onRetry}>
        RETRY
      </Button>
    )}
  </DrawerContent>
);
