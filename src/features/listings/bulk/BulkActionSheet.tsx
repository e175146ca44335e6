import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {type BulkAction, BulkActionConfirmation, type ListingRecord} from '@/kits/listings';
import {useDCSConfig} from '@/runtime/remote';
import {SimpleButton} from '@/ui/buttons';
import {Loader} from '@/ui/display';
import {CheckCircle, ErrorIcon} from '@/ui/icons';
import {Column, SecondTap} from '@/ui/layout';
import {OverlayTitle} from '@/ui/overlays';
import {TextType} from '@/ui/text';
import {AppDimens} from '@/ui/theme';
import {type BulkOutcome, changeListings} from './changeListings';

interface BulkActionSheetProps {
  action: BulkAction;
  listings: ListingRecord[];
  /** The seller has confirmed, and the call is on its way. */
  onSend: (call: Promise<BulkOutcome>) => void;
  /** "Cancel" or "Ok". */
  onEnd: () => void;
}

/** Asks before something is done to many listings, and tells what became of it. */
export function BulkActionSheet({action, listings, onSend, onEnd}: BulkActionSheetProps) {
  const {enableNewLoyvia} = useDCSConfig();
  const [state, setState] = useState<'asking' | 'sending' | BulkOutcome>('asking');

  const send = async (chosen: ListingRecord[]) => {
    const call = changeListings(action, chosen, enableNewLoyvia);
    setState('sending');
    onSend(call);
    setState(await call);
  };

  if (state === 'asking') {
    return (
      <BulkActionConfirmation
        action={action}
        selectedListingsLength={listings.length}
        onConfirm={() => void send(listings)}
        onCancel={onEnd}
      />
    );
  }
  if (state === 'sending') {
    return (
      <Column style={styles.loader}>
        <Loader />
      </Column>
    );
  }
  const {text, hasFailed, refused} = state;
  const Icon = hasFailed ? ErrorIcon : CheckCircle;
  return (
    <Column spacing={8} style={styles.content}>
      <OverlayTitle type={TextType.SUBTITLE} style={styles.text}>
        {text}
      </OverlayTitle>
      <Icon size={80} viewBox={hasFailed ? '0 0 24 24' : '0 0 20 20'} style={styles.icon} />
      {hasFailed ? (
        <>
          <SimpleButton primary title="Retry" onPress={() => void send(refused)} />
          <SimpleButton secondary title="Cancel" onPress={onEnd} />
        </>
      ) : (
        <SimpleButton primary title="Ok" onPress={onEnd} />
      )}
      {/* "Retry" comes where "Confirm" was. */}
      <SecondTap of={state} />
    </Column>
  );
}

const styles = StyleSheet.create({
  loader: {height: 100},
  content: {paddingHorizontal: AppDimens.Padding, paddingBottom: AppDimens.Padding},
  text: {textAlign: 'center'},
  icon: {alignSelf: 'center', marginVertical: 12},
});
