import {envConfig} from '@/runtime/config';
import {Column} from '@/ui/layout';
import {OverlayTitle} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';

/** Offers are joined on a computer only. */
export const OptInNotice = () => (
  <Column spacing={8}>
    <OverlayTitle type={TextType.SUBTITLE} fontWeight="bold">
      Alert! Offer optin is disabled on Mobile
    </OverlayTitle>
    <Text>{`You can optin to offers by visiting ${envConfig.APP_HOST} on the desktop.`}</Text>
  </Column>
);
