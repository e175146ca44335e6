/*
 * Loads the COD balance, compares it with the amount chosen before, and offers the one button that
 * fits the state. The move itself is left to the caller: `onAdd` starts it, and `busy` and
 * `problem` come back as props to tell how it goes.
 */
import {RetryIcon} from '@/kits/attachments';
import {useLoadOnce} from '@/runtime/net';
import {Button} from '@/ui/buttons';
import {DottedDivider} from '@/ui/display';
import {rupees} from '@/ui/format';
import {FieldError} from '@/ui/inputs';
import {DrawerContent} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {TickIcon} from '../shared/icons';
import {LineItem} from '../shared/LineItem';
import {Amount} from './Amount';
import {fetchCODBalance} from './requests';

interface AddFromCODBalanceDrawerProps {
  amount: number;
  busy: boolean;
  /** Why the last try has moved nothing, as far as anybody knows. */
  problem?: string;
  /** Told what will be left, as far as that is known. */
  onAdd: (remaining?: number) => void;
  onBack: () => void;
  onClose: () => void;
}

/** Moves money that buyers have paid in cash into the ads wallet. */
export function AddFromCODBalanceDrawer({
  amount,
  busy,
  problem,
  onAdd,
  onBack,
  onClose,
}: AddFromCODBalanceDrawerProps) {
  const {loading, error, data} = useLoadOnce(fetchCODBalance);
  // Undefined means not known, while loading or after a failed load; an answer without a figure
  // counts as 0 instead.
  const balance = data ? Number(data.codBalance ?? 0) : undefined;
  const isWorking = busy || loading;
  // With a balance of 500 and an amount of 200 the caller is told 300.
  const add = () => onAdd(balance === undefined ? undefined : balance - amount);

  // The order of the cases matters: a failed try comes before the check of the balance, and a new
  // try hides the old problem as soon as `busy` is set.
  const wayOn = () => {
    if (problem && !busy) {
      return (
        <>
          <FieldError type="error" msg={problem} />
          <Button variant="outline" loading={loading} RightIcon={<RetryIcon />} onPress={add}>
            TRY AGAIN
          </Button>
        </>
      );
    }
    // An equal balance is enough and leaves 0. An unknown balance doesn't block the button, so a
    // failed load still lets the seller go on.
    if (balance !== undefined && balance < amount) {
      return <Button disabled>INSUFFICIENT BALANCE IN COD</Button>;
    }
    return (
      <Button
        loading={isWorking}
        LeftIcon={<TickIcon />}
        style={{backgroundColor: isWorking ? OvColors.Gray2 : OvColors.Meadow}}
        onPress={add}>
        ADD MONEY
      </Button>
    );
  };

  return (
    <DrawerContent title="Add from COD Balance" onBack={onBack}>
      {error && <FieldError type="error" msg={error.message || 'Something went wrong'} />}
      <LineItem label="Available COD Balance For Ad." value={error ? 'xx' : rupees(balance)} />
      <LineItem label="Amount to be deducted">
        <Amount type="DEBIT" value={amount} />
      </LineItem>
      <DottedDivider />
      <Text type={TextType.CAPTION}>Note - It takes 2 hrs to update the COD balance.</Text>
      {wayOn()}
      <Button variant="text" color="secondary" onPress={onClose}>
        CANCEL
      </Button>
    </DrawerContent>
  );
}
