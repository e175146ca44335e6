import {type ReactElement, type ReactNode, useEffect, useState} from 'react';
import {type CampaignContent, setAppCampaignSelfHandled} from '@/runtime/push';
import {NavbarFrame} from '@/ui/page';
import {InAppMessage} from './InAppMessage';

/** Shows a campaign's message in the place of every navbar, until the seller has read it. */
export function InAppNotification({children}: {children: ReactNode}) {
  const [campaign, setCampaign] = useState<CampaignContent>();

  useEffect(
    () =>
      setAppCampaignSelfHandled((error, content) => {
        if (!error) setCampaign(content);
      }),
    [],
  );

  const inFrame = (navbar: ReactElement) =>
    campaign ? <InAppMessage {...campaign} onDismiss={() => setCampaign(undefined)} /> : navbar;

  return <NavbarFrame value={inFrame}>{children}</NavbarFrame>;
}
