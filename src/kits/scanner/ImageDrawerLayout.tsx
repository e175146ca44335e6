import {type ComponentProps} from 'react';
import {type ImageSourcePropType, StyleSheet} from 'react-native';
import {SimpleButton} from '@/ui/buttons';
import {Column} from '@/ui/layout';
import {DrawerContent} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {ProgressiveImage} from './ProgressiveImage';

interface ImageDrawerLayoutProps {
  title: string;
  note?: string;
  image?: {title?: string; source: ImageSourcePropType; thumbnailSource?: ImageSourcePropType};
  buttons: ComponentProps<typeof SimpleButton>[];
  cancel?: boolean;
  onCancel?: () => void;
}

/** A drawer's content that explains something, with a picture if need be. */
export const ImageDrawerLayout = ({
  title,
  note,
  image,
  buttons,
  cancel = true,
  onCancel,
}: ImageDrawerLayoutProps) => (
  <DrawerContent title={title}>
    {note && (
      <Text type={TextType.CAPTION} fontWeight="bold" style={styles.note}>
        {note}
      </Text>
    )}
    {image && (
      <Column align="center" spacing={12}>
        {image.title && <Text>{image.title}</Text>}
        <ProgressiveImage
          source={image.source}
          thumbnailSource={image.thumbnailSource}
          resizeMode="contain"
          style={styles.image}
        />
      </Column>
    )}
    {buttons.map(button => (
      <SimpleButton key={button.title} {...button} />
    ))}
    {cancel && <SimpleButton title="Cancel" secondary transparent onPress={onCancel} />}
  </DrawerContent>
);

const styles = StyleSheet.create({
  note: {textAlign: 'center', color: OvColors.Black},
  image: {width: 200, height: 250, borderWidth: 1, borderColor: OvColors.Gray3},
});
