import {useEffect, useState} from 'react';
import {Keyboard} from 'react-native';
import {Button, Ratings} from '@/ui/buttons';
import {RemoteImages} from '@/ui/format';
import {Column, Row} from '@/ui/layout';
import {CustomRow, ImageRow, TitleText} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';

interface FeatureRatingProps {
  message: string;
  /** 0 when the seller has chosen no star. */
  onRatingsSelected: (rating: number) => void;
  closeDrawer: () => void;
}

/** Asks how the seller likes a feature. */
export function FeatureRating({message, onRatingsSelected, closeDrawer}: FeatureRatingProps) {
  const [rating, setRating] = useState(0);
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <Column align="center" style={{padding: 12}}>
      <TitleText>{message}</TitleText>
      <ImageRow source={{uri: RemoteImages.LOGO}} />
      <Column>
        <Row role="radiogroup" spacing={8}>
          <Ratings rating={rating} onRatingsSelected={setRating} />
        </Row>
        <CustomRow justify="space-between">
          <Text type={TextType.CAPTION}>Not good</Text>
          <Text type={TextType.CAPTION}>Very good</Text>
        </CustomRow>
      </Column>
      <Button fullWidth onPress={() => onRatingsSelected(rating)}>
        Done
      </Button>
      <Button fullWidth variant="text" onPress={closeDrawer}>
        Not Now
      </Button>
    </Column>
  );
}
