import {envConfig} from '@/runtime/config';
import {Column} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';

/** Offers are joined on a computer only. */
export const OptInNotice = () => (
  <Column spacing={8}>
    <Text type={TextType.SUBTITLE} fontWeight="bold">
      Alert! Offer optin is disabled on Mobile
    </Text>
    <Text>{`You can optin to offers by visiting ${envConfig.APP_HOST} on the desktop.`}</Text>
  </Column>
);
