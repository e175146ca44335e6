import {StyleSheet} from 'react-native';
import {openStorePage} from '@/runtime/links';
import {getAppConfig} from '@/runtime/stores';
import {Button} from '@/ui/buttons';
import {portalImage} from '@/ui/format';
import {ImageIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {type Theme, useTheme} from '@/ui/theme';

const icon = {uri: portalImage('app-update-icon.svg')};

/** Offers a newer version of the app. One that is found later waits for the next visit. */
export function UpdateCard() {
  const [{style}] = useTheme(styles);
  if (!getAppConfig().isUpdateAvailable) return null;
  return (
    <Row justify="space-between" spacing={24} style={style.card}>
      <Row spacing={12} style={style.offer}>
        <ImageIcon source={icon} width={16} height={16} />
        <Text fontWeight="500" style={style.text}>
          An update to the Stallwick app is available
        </Text>
      </Row>
      <Button style={style.button} onPress={openStorePage}>
        Update Now
      </Button>
    </Row>
  );
}

const styles = ({container}: Theme) =>
  StyleSheet.create({
    card: {paddingVertical: 5, paddingHorizontal: 14, backgroundColor: container.lightBackground},
    offer: {flexShrink: 1},
    text: {maxWidth: 161},
    button: {width: 110, height: 36, borderRadius: 8},
  });
