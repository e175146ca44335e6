import {type BulkAction} from '@/kits/listings';
import {ListingsListTracker, targets} from '@/kits/listings/targets';
import {useDCSConfig} from '@/runtime/remote';
import {useUserService} from '@/runtime/session';
import {useHelperViews} from '@/ui/overlays';
import {NavbarLayoutWrapper, useBackIcon} from '@/ui/page';
import {PageMenu} from '@/ui/tabs';
import {type ListingResultsData} from '../results/useListingResults';
import {BulkActionSheet} from './BulkActionSheet';
import {getBulkActionsMenu} from './bulkMenu';

/** The bar while the seller picks listings: how many there are, and what to do with them. */
export function BulkNavbar({results}: {results: ListingResultsData}) {
  const {status, chosen, list, params} = results;
  const [{userData}] = useUserService();
  const {enableNewLoyvia} = useDCSConfig();
  const {drawer} = useHelperViews();
  const BackIcon = useBackIcon();
  const menu = getBulkActionsMenu(status, userData, chosen.listings, enableNewLoyvia);

  const begin = (action: BulkAction) => {
    const target = (step?: string) =>
      ListingsListTracker.target(['Bulk_Action', action.value, step].filter(Boolean).join('_'));
    let call: Promise<unknown> | undefined;

    const onSend = (sent: Promise<unknown>) => {
      if (!call) target().plain();
      call = sent;
    };
    // The same end however the seller closes the drawer: by a button, a swipe or a tap beside it.
    const onEnd = async () => {
      drawer.hide();
      if (!call) return target().cancel();
      target('Finish').plain();
      chosen.end();
      await call;
      await list.actions.refresh(params);
    };
    target('Attempt').plain();
    drawer.show(
      <BulkActionSheet
        action={action}
        listings={chosen.listings}
        onSend={onSend}
        onEnd={() => void onEnd()}
      />,
      {onDismiss: () => void onEnd()},
    );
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
              menu={menu}
              label="Change the chosen listings"
              onSelect={begin}
              onShowMenu={() => ListingsListTracker.target(targets.THREE_DOT_MENU).show()}
              onHideMenu={() => ListingsListTracker.target(targets.THREE_DOT_MENU).hide()}
            />
          ),
        },
      ]}
    />
  );
}
