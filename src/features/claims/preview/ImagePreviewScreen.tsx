import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {type ClaimsScreens, type ScreenProps} from '@/routes';
import {Button} from '@/ui/buttons';
import {Loader} from '@/ui/display';
import {DeleteIcon, DownloadIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {Page, TitledPage} from '@/ui/page';
import {SessionImage} from '@/ui/thumbnails';
import {OvColors} from '@/ui/theme';

/** One picture as large as the screen, and what can be done with it. */
export default function ImagePreviewScreen({route}: ScreenProps<ClaimsScreens['TVGImagePreview']>) {
  const {uri, actions: {uploadImage, deleteImage, downloadImage} = {}} = route.params;
  const navigation = useNavigation();
  const [isLoading, setLoading] = useState(true);

  const closeAfter = (act: () => void) => () => {
    // A second press comes before the screen has gone.
    if (!navigation.isFocused()) return;
    act();
    navigation.goBack();
  };
  const icons = [
    {label: 'Delete', Icon: DeleteIcon, act: deleteImage},
    {label: 'Download', Icon: DownloadIcon, act: downloadImage},
  ];
  return (
    <TitledPage
      title="Image Preview"
      style={styles.body}
      actions={icons.map(
        ({label, Icon, act}) =>
          act && (
            <Page.NavbarIcon
              key={label}
              accessibilityLabel={label}
              Icon={Icon}
              onPress={closeAfter(act)}
            />
          ),
      )}>
      <View style={styles.picture}>
        <SessionImage
          url={uri}
          aria-label="Picture"
          resizeMode="contain"
          onLoadEnd={() => setLoading(false)}
          style={StyleSheet.absoluteFill}
        />
        {isLoading && <Loader size={24} color={OvColors.White} />}
      </View>
      {uploadImage && (
        <Row justify="flex-end" style={styles.foot}>
          <Button onPress={closeAfter(uploadImage)}>Upload</Button>
        </Row>
      )}
    </TitledPage>
  );
}

const styles = StyleSheet.create({
  body: {backgroundColor: 'black'},
  picture: {flex: 1},
  foot: {padding: 12},
});
