/*
 * Asks for an amount and hands it to one of two callbacks, depending on the source pressed. The
 * typed text is the only state; the amount and its validity are read from it at each render.
 * Whether net banking is offered is loaded once, apart from the amount, so the COD button works
 * without waiting for that answer.
 */
import {useState} from 'react';
import {ownWords, useLoadOnce} from '@/runtime/net';
import {Button} from '@/ui/buttons';
import {Field, FieldError, Input} from '@/ui/inputs';
import {DrawerContent} from '@/ui/overlays';
import {OvColors} from '@/ui/theme';
import {RightArrowIcon, RupeeIcon} from '../shared/icons';
import {readAmount} from '../shared/readAmount';
import {fetchWalletTopupPGEnabled} from './requests';

/**
 * Passed to ownWords along with the load error, for the message above RETRY.
 */
const NOT_ASKED = 'Net banking could not be asked for';

interface AddMoneyDrawerProps {
  initialAmount?: number;
  onAddFromCODBalance: (amount: number) => void;
  onAddViaNetbanking: (amount: number) => void;
  onClose: () => void;
}

/** How much to add, and from where. */
export function AddMoneyDrawer({
  initialAmount = 1,
  onAddFromCODBalance,
  onAddViaNetbanking,
  onClose,
}: AddMoneyDrawerProps) {
  // Kept as text so that the field can be empty or half typed; `initialAmount` only sets the
  // start, and later changes of it are not followed.
  const [text, setText] = useState(String(initialAmount));
  const netbanking = useLoadOnce(fetchWalletTopupPGEnabled);
  const amount = readAmount(text);
  const isValid = amount !== undefined && amount >= 1;
  // Makes the press handler for either source. The buttons stay enabled with a bad amount, so this
  // check is what keeps it from the callbacks.
  const withAmount = (add: (amount: number) => void) => () => isValid && add(amount);
  // Also false while loading, which is why the button below looks at `loading` before it counts as
  // disabled.
  const hasNetbanking = !!netbanking.data;
  return (
    <DrawerContent title="Add Money">
      <Field label="Enter Amount" error={isValid ? undefined : 'Should be greater than ₹1'}>
        <Input
          keyboardType="numeric"
          LeftIcon={<RupeeIcon size={16} />}
          value={text}
          onChangeText={setText}
        />
      </Field>
      <Button
        RightIcon={<RightArrowIcon color={OvColors.White} />}
        onPress={withAmount(onAddFromCODBalance)}>
        ADD FROM COD BALANCE
      </Button>
      {netbanking.error ? (
        <>
          <FieldError type="error" msg={ownWords(netbanking.error, NOT_ASKED)} />
          <Button variant="outline" onPress={() => void netbanking.reload()}>
            RETRY
          </Button>
        </>
      ) : (
        <Button
          variant="outline"
          accessibilityLabel="Add Via Netbanking"
          loading={netbanking.loading}
          disabled={!netbanking.loading && !hasNetbanking}
          RightIcon={hasNetbanking && <RightArrowIcon />}
          onPress={withAmount(onAddViaNetbanking)}>
          {hasNetbanking ? 'ADD VIA NETBANKING' : 'NETBANKING (WILL BE AVAILABLE SOON)'}
        </Button>
      )}
      <Button variant="text" color="secondary" onPress={onClose}>
        CANCEL
      </Button>
    </DrawerContent>
  );
}
