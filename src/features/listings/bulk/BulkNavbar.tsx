import {type BulkAction} from '@/kits/listings';
import {ListingsListTracker, targets} from '@/kits/listings/targets';
import {ask, snackbar} from '@/ui/overlays';
import {NavbarLayoutWrapper, useBackIcon} from '@/ui/page';
import {PageMenu} from '@/ui/tabs';
import {type ListingResultsData} from '../results/useListingResults';
import {BulkActionSheet} from './BulkActionSheet';
import {type BulkOutcome} from './changeListings';

/** The bar while the seller picks listings: how many there are, and what to do with them. */
export function BulkNavbar({results}: {results: ListingResultsData}) {
  const {bulkMenu, chosen} = results;
  const BackIcon = useBackIcon();

  const change = async (action: BulkAction) => {
    const target = (step?: string) =>
      ListingsListTracker.target(['Bulk_Action', action.value, step].filter(Boolean).join('_'));
    let call: Promise<BulkOutcome> | undefined;
    let isTold = false;

    target('Attempt').plain();
    // However the seller closes the drawer, what follows is the same.
    await ask<void>(close => (
      <BulkActionSheet
        action={action}
        listings={chosen.listings}
        onSend={sent => {
          if (!call) target().plain();
          call = sent;
          isTold = false;
          void sent.then(() => (isTold = true));
        }}
        onEnd={() => close()}
      />
    ));
    if (!call) return target().cancel();
    target('Finish').plain();
    chosen.end();
    if (isTold) return;
    const {text, hasFailed, error} = await call;
    snackbar.show(hasFailed ? {text, error} : {text, variant: 'positive'});
  };

  return (
    <NavbarLayoutWrapper
      title={String(chosen.listings.length)}
      BackIcon={BackIcon}
      onBackPress={chosen.end}
      Actions={[
        {
          Component: (
            <PageMenu
              menu={bulkMenu}
              label="Change the chosen listings"
              onSelect={action => void change(action)}
              onShowMenu={() => ListingsListTracker.target(targets.THREE_DOT_MENU).show()}
              onHideMenu={() => ListingsListTracker.target(targets.THREE_DOT_MENU).hide()}
            />
          ),
        },
      ]}
    />
  );
}
