import {type ReactElement, type ReactNode, useEffect, useState} from 'react';
import {type CampaignContent, setAppCampaignSelfHandled} from '@/runtime/push';
import {useStore} from '@/runtime/storage';
import {getSellerData, sellerStore} from '@/runtime/stores';
import {NavbarFrame} from '@/ui/page';
import {InAppMessage} from './InAppMessage';

interface Message {
  campaign: CampaignContent;
  /** The seller who was logged in when it came. */
  to?: string;
}

/** Shows a campaign's message in the place of every navbar, until its seller has read it. */
export function InAppNotification({children}: {children: ReactNode}) {
  const sellerId = useStore(sellerStore, ({sellerData}) => sellerData?.seller_id);
  const [message, setMessage] = useState<Message>();

  useEffect(
    () =>
      setAppCampaignSelfHandled((_error, campaign) => {
        if (campaign) setMessage({campaign, to: getSellerData()?.seller_id});
      }),
    [],
  );

  const inFrame = (navbar: ReactElement) =>
    message && message.to === sellerId ? (
      <InAppMessage {...message.campaign} onDismiss={() => setMessage(undefined)} />
    ) : (
      navbar
    );

  return <NavbarFrame value={inFrame}>{children}</NavbarFrame>;
}
