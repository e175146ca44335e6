import {envConfig} from '@/runtime/config';
import {urlParser} from '@/runtime/links';
import {Column} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';

const {hostname} = urlParser.parse(envConfig.DASHBOARD_ORIGIN);

/** Offers are joined on a computer only. */
export const OptInNotice = () => (
  <Column spacing={8}>
    <Text type={TextType.SUBTITLE} fontWeight="bold">
      Alert! Offer optin is disabled on Mobile
    </Text>
    <Text>
      {`During festive sale period 2024, you can optin to offers by visiting ${hostname} on the desktop.`}
    </Text>
  </Column>
);
