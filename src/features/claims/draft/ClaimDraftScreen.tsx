import {useEffect, useState} from 'react';
import {HelpContentHandler, ModalWithHelpContent} from '@/kits/helpContent';
import {type ClaimsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {Page} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {NewClaimPage} from '../shared/NewClaimPage';
import {OrderItemCard} from '../shared/OrderItemCard';
import {ClaimForm} from './ClaimForm';
import {formTargets, formTracker, targets, tracker} from './targets';

/** A new claim for something that came back. */
function Draft({route}: ScreenProps<ClaimsScreens['TVGDraft']>) {
  const {returnDetails: line} = route.params;
  const [showsHelp, setShowsHelp] = useState(false);

  const openHelp = () => {
    tracker.target(targets.HELP).click();
    setShowsHelp(true);
  };
  return (
    <NewClaimPage
      tracker={tracker}
      Actions={[{Component: <HelpContentHandler openModal={openHelp} />}]}>
      <Page.Scroll>
        <OrderItemCard line={line} />
        {line.order_item_id && line.order_id ? (
          <ClaimForm line={line} openHelp={openHelp} />
        ) : (
          <MissingOrder missing={line.order_item_id ? 'ORDER_ID' : 'ORDER_ITEM_ID'} />
        )}
      </Page.Scroll>
      <ModalWithHelpContent
        id="tvg_create"
        title="TVG Help"
        isVisible={showsHelp}
        onClose={() => setShowsHelp(false)}
      />
    </NewClaimPage>
  );
}

/** No claim can be made without an order. */
function MissingOrder({missing}: {missing: string}) {
  useEffect(() => formTracker.target(formTargets.DATA_MISSING).action(missing), [missing]);
  return (
    <Text type={TextType.ERROR}>
      We are experiencing some issues with our servers. Please retry after some time
    </Text>
  );
}

export default withScreenTracking(Draft, tracker);
