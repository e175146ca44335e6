import {useRef} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {Button} from '@/ui/buttons';
import {fixImageUrl, remoteImage} from '@/ui/format';
import {DeleteIcon, InfoIcon} from '@/ui/icons';
import {Row, Touchable} from '@/ui/layout';
import {useHelperViews} from '@/ui/overlays';
import {LinkText, Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {TutorialView} from '@/ui/tutorial';
import {type ImageField} from '../../shared/requests';
import {tutorialSteps} from '../tutorialSteps';

const placeholder = remoteImage('add_a_photo.png');

interface UploadDraftListingImageProps {
  name: string;
  slot: ImageField;
  onUpload: () => void;
  onDelete: () => void;
  onShowGuidelines: () => void;
}

/** One place for a picture: what is in it or could be, and what the seller can do about that. */
export function UploadDraftListingImage({
  name,
  slot: {description, image_value, preview_url, is_editable},
  onUpload,
  onDelete,
  onShowGuidelines,
}: UploadDraftListingImageProps) {
  const {popupDescription} = useHelperViews();
  const info = useRef<View>(null);
  const isSample = !image_value && !!preview_url;
  return (
    <>
      <Row wrap="wrap" justify="space-between">
        <Row spacing={8}>
          <Text role="heading" fontWeight="bold" color={OvColors.Black}>
            {name}
          </Text>
          <View ref={info} collapsable={false}>
            <InfoIcon
              size={20}
              color={OvColors.Gray4}
              aria-label={`About ${name}`}
              onPress={() =>
                popupDescription.show({
                  targetRef: info,
                  description: description || 'Sorry no description found',
                })
              }
            />
          </View>
        </Row>
        <TutorialView {...tutorialSteps.guidelines}>
          <LinkText onPress={onShowGuidelines}>View Guidelines</LinkText>
        </TutorialView>
      </Row>
      <View style={styles.frame}>
        <Image
          source={{uri: image_value || fixImageUrl(preview_url) || placeholder}}
          role="img"
          aria-label={isSample ? `Sample of ${name}` : name}
          resizeMode="contain"
          style={[styles.picture, isSample && styles.faded]}
        />
        {isSample && (
          <Text fontWeight="bold" style={styles.sample}>
            SAMPLE
          </Text>
        )}
        {image_value && is_editable ? (
          <Touchable aria-label={`Delete ${name}`} onPress={onDelete} style={styles.delete}>
            <DeleteIcon color={OvColors.Black} />
          </Touchable>
        ) : null}
      </View>
      <Button fullWidth disabled={!is_editable} onPress={onUpload}>
        {image_value ? 'REPLACE PHOTO' : 'UPLOAD PHOTO'}
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  frame: {
    height: 180,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderStyle: 'dashed',
    borderColor: OvColors.Gray3,
  },
  picture: {width: '100%', height: '100%'},
  faded: {opacity: 0.4},
  sample: {position: 'absolute', fontSize: 34, lineHeight: 44, color: OvColors.Black},
  delete: {
    position: 'absolute',
    right: 8,
    bottom: 8,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: OvColors.White,
    boxShadow: '0 1px 4px rgba(0,0,0,0.3)',
  },
});
