import {type ComponentProps} from 'react';
import {type ImageSourcePropType, StyleSheet} from 'react-native';
import {SimpleButton} from '@/ui/buttons';
import {Container} from '@/ui/layout';
import {CustomRow, TitleText} from '@/ui/overlays';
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
  <Container>
    <CustomRow>
      <TitleText>{title}</TitleText>
    </CustomRow>
    {note && (
      <CustomRow>
        <Text type={TextType.CAPTION} fontWeight="bold" style={styles.note}>
          {note}
        </Text>
      </CustomRow>
    )}
    {image?.title && (
      <CustomRow>
        <Text>{image.title}</Text>
      </CustomRow>
    )}
    {image && (
      <CustomRow>
        <ProgressiveImage
          source={image.source}
          thumbnailSource={image.thumbnailSource}
          resizeMode="contain"
          style={styles.image}
        />
      </CustomRow>
    )}
    {buttons.map(button => (
      <CustomRow key={button.title}>
        <SimpleButton {...button} />
      </CustomRow>
    ))}
    {cancel && (
      <CustomRow>
        <SimpleButton
          title="Cancel"
          fullWidth
          transparent
          textColor={OvColors.Blue}
          onPress={onCancel}
        />
      </CustomRow>
    )}
  </Container>
);

const styles = StyleSheet.create({
  note: {textAlign: 'center', color: OvColors.Black},
  image: {width: 200, height: 250, borderWidth: 1, borderColor: OvColors.Gray3},
});
