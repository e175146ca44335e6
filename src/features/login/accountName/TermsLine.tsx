import {StyleSheet} from 'react-native';
import {envConfig} from '@/runtime/config';
import {openURL} from '@/runtime/links';
import {Row} from '@/ui/layout';
import {PressableText, Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

const page = (name: string) => () => openURL(`${envConfig.STATIC_HOST}/${name}`);
const openTerms = page('seller-terms-of-use.html');
const openPrivacyPolicy = page('seller-privacy-policy.html');

export const TermsLine = () => (
  <Row wrap="wrap" spacing={4} style={styles.line}>
    <Text type={TextType.CAPTION_SMALL}>By signing in, you agree to Orvanta&apos;s</Text>
    <PressableText type={TextType.CAPTION_SMALL} color={OvColors.Blue} onPress={openTerms}>
      Terms of use
    </PressableText>
    <Text type={TextType.CAPTION_SMALL}>and</Text>
    <PressableText type={TextType.CAPTION_SMALL} color={OvColors.Blue} onPress={openPrivacyPolicy}>
      Privacy policy
    </PressableText>
  </Row>
);

const styles = StyleSheet.create({line: {marginTop: 12}});
